import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { rem } from '@/ui/theme/units'

type Props = {
  text: string
  isSending: boolean
  onChangeText: (text: string) => void
  onSubmit: () => void
}

export const Feedback = ({ text, isSending, onChangeText, onSubmit }: Props) => (
  <SettingsPage>
    <CustomTextInput
      inputName="app.feedback.inputName"
      maxInputHeightThreshold={rem(300)}
      multiline
      multilineBaseHeight={rem(100)}
      onChangeText={onChangeText}
      placeholder="app.feedback.text"
      testID="feedback"
      value={text}
    />
    <PrimaryButton
      isActive={text !== '' && !isSending}
      isLoading={isSending}
      onPress={onSubmit}
      title="app.general.submit"
    />
  </SettingsPage>
)
