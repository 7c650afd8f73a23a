import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { TouchableOpacity } from 'react-native'

import type { TextOptions } from '@/i18n/types'
import { bands } from '@/ui/settingsPage/bands'
import { keyOrText } from '@/ui/text/keyOrText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

type Props = {
  text: string
  /** The text is the backend's, and never looked up. */
  isVerbatim?: boolean
  options?: TextOptions
  onPress: () => void
  testID?: string
}

/** A row of the settings, which opens a screen. */
export const SettingItem = ({ text, isVerbatim, options, onPress, testID }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={bands.row} testID={testID}>
    <LocalisedText
      {...(isVerbatim ? { verbatim: text } : keyOrText(text))}
      options={options}
      typography="description"
      style={bands.label}
    />
    <ChevronRight color={appColors.primary_blueOpaque} size={rem(22)} />
  </TouchableOpacity>
)
