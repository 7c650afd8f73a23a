import { StyleSheet, View } from 'react-native'
import type { TextStyle } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { TextLink } from '@/ui/buttons/TextLink'
import { useFormField } from '@/ui/form/useFormField'
import { CheckBox } from '@/ui/inputs/CheckBox'
import { FormCheckBox } from '@/ui/inputs/FormCheckBox'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { LegalTextName } from '../../legalTexts/legalTexts'

const withoutTags = (text: string) => text.replace(/<[^>]*>/g, '')

type LinkProps = {
  title: TranslationKey
  onPress: () => void
  textStyle?: TextStyle
  testID: string
}

const LegalLink = ({ textStyle, ...props }: LinkProps) => (
  <TextLink
    {...props}
    typography="smallDescription"
    style={styles.link}
    textStyle={[styles.text, textStyle]}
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
        <View style={styles.links}>
          <LegalLink
            onPress={() => onOpen('eula')}
            testID="isEULAConfirmed"
            title="app.login.signUp.fields.EULA_html"
          />
          <LegalLink
            onPress={() => onOpen('termsAndConditions')}
            testID="isTCConfirmed"
            textStyle={styles.continuedText}
            title="app.login.signUp.fields.TC_html"
          />
        </View>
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
  links: { flex: 1 },
  link: { justifyContent: 'flex-start' },
  text: { flex: 1, textAlign: 'left' },
  // It begins with the blank that parts it from the text above.
  continuedText: { marginLeft: -rem(4) },
})
