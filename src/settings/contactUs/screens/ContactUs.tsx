import { StyleSheet, View } from 'react-native'

import { CancelButton } from '@/ui/buttons/CancelButton'
import { KeyboardDismissButton } from '@/ui/buttons/KeyboardDismissButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { SettingsPage } from '../../components/SettingsPage'

const MAX_LENGTH = 500
const FIELD_HEIGHT = rem(250)

type Props = {
  text: string
  isSending: boolean
  onChangeText: (text: string) => void
  onSend: () => void
  onCancel: () => void
}

export const ContactUs = ({ text, isSending, onChangeText, onSend, onCancel }: Props) => (
  <>
    <SettingsPage keyboardDismissMode="on-drag">
      <LocalisedText translationKey="app.contactUs.screenTextPart1" typography="description" />
      <LocalisedText
        translationKey="app.contactUs.screenTextPart2"
        typography="description"
        marginTop={VerticalSpacing.s}
      />
      <CustomTextInput
        infoLabel={`${text.length} characters (maximum ${MAX_LENGTH})`}
        maxInputHeightThreshold={FIELD_HEIGHT}
        maxLength={MAX_LENGTH}
        multiline
        multilineBaseHeight={FIELD_HEIGHT}
        onChangeText={onChangeText}
        placeholder="app.contactUs.inputPlaceholder"
        testID="contactUsMessage"
        value={text}
      />
      <View style={styles.end}>
        <PrimaryButton
          isActive={text !== '' && !isSending}
          isLoading={isSending}
          onPress={onSend}
          title="app.general.send"
        />
        <CancelButton onPress={onCancel} />
      </View>
    </SettingsPage>
    <KeyboardDismissButton screenHasBottomNavigation />
  </>
)

const styles = StyleSheet.create({ end: { marginTop: 'auto', gap: VerticalSpacing.xs } })
