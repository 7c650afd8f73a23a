// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- one sentence of two links
import { StyleSheet, Text, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { pressableText } from '@/platform/pressableText'
import { useFormField } from '@/ui/form/useFormField'
import { CheckBox, ROOM_AROUND_BOX } from '@/ui/inputs/CheckBox'
import { FormCheckBox } from '@/ui/inputs/FormCheckBox'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import type { LegalTextName } from '../../legalTexts/legalTexts'

const withoutTags = (text: string) => text.replace(/<[^>]*>/g, '')

type LinkProps = { title: TranslationKey; onPress: () => void; testID: string }

const LegalLink = ({ title, onPress, testID }: LinkProps) => (
  <LocalisedText
    {...pressableText(onPress)}
    translationKey={title}
    typography="smallDescription"
    testID={testID}
  />
)

/** What a new user agrees to; the texts themselves open on a press. */
export function Consents({ onOpen }: { onOpen: (text: LegalTextName) => void }) {
  const privacyPolicy = useFormField<boolean>('privacyPolicy')
  // The policy is agreed to where it can be read.
  const pressPrivacyPolicy = () =>
    privacyPolicy.value ? privacyPolicy.change(false) : onOpen('privacyPolicy')

  return (
    <View style={styles.consents}>
      <View style={styles.row}>
        <FormCheckBox
          name="eula"
          accessibilityLabel={withoutTags(I18n.t('app.login.signUp.fields.EULA_html'))}
          testID="confirmEULA"
        />
        <Text style={styles.sentence}>
          <LegalLink
            onPress={() => onOpen('eula')}
            testID="isEULAConfirmed"
            title="app.login.signUp.fields.EULA_html"
          />
          <LegalLink
            onPress={() => onOpen('termsAndConditions')}
            testID="isTCConfirmed"
            title="app.login.signUp.fields.TC_html"
          />
        </Text>
      </View>
      <CheckBox
        error={privacyPolicy.error}
        isActive={privacyPolicy.value}
        onPress={pressPrivacyPolicy}
        testID="privacyPolicy"
      >
        <LocalisedText
          translationKey="app.login.signUp.fields.privacyPolicy_html"
          typography="smallDescription"
        />
      </CheckBox>
      <FormCheckBox name="emailSubscription" testID="emailSubscription">
        <LocalisedText
          translationKey="app.login.signUp.fields.getReports"
          typography="smallDescription"
        />
      </FormCheckBox>
    </View>
  )
}

const styles = StyleSheet.create({
  consents: { gap: VerticalSpacing.s, marginTop: VerticalSpacing.l },
  row: { flexDirection: 'row' },
  sentence: { flex: 1, marginVertical: ROOM_AROUND_BOX },
})
