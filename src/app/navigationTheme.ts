import { DefaultTheme } from '@react-navigation/native'

import { appColors } from '@/ui/theme/colors'

/** What navigators draw where no screen does. */
export const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: appColors.background_purple_3 },
}
