import { KeyboardDismissButton } from '@/ui/buttons/KeyboardDismissButton'
import { FormButtons } from '@/ui/form/FormButtons'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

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
      <FormButtons
        button={{
          title: 'app.general.send',
          isActive: text !== '' && !isSending,
          isLoading: isSending,
          onPress: onSend,
        }}
        cancel={{ onPress: onCancel }}
      />
    </SettingsPage>
    <KeyboardDismissButton screenHasBottomNavigation />
  </>
)
