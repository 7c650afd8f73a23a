import { buildSettings } from '@/platform/buildSettings'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import type { CustomTextInputProps } from '@/ui/inputs/textInputProps'

const LONGEST_NOTE = 500
const LARGEST_HEIGHT = 150

/** The free text of a log, in a field that grows with it. */
export const NotesField = (props: CustomTextInputProps) => (
  <CustomTextInput
    autoCapitalize="sentences"
    maxInputHeightThreshold={LARGEST_HEIGHT}
    maxLength={LONGEST_NOTE}
    multiline={!buildSettings.IS_E2E_ENV}
    {...props}
  />
)
