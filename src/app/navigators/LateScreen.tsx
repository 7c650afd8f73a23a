import { useRoute } from '@react-navigation/native'

import { ScreenLoading } from '../../ui/screen/ScreenLoading'
import { useLateCode } from '../useLateCode'

/** Draws the screen, or the whole navigator, that `screensScheme` has for its route. */
export function LateScreen() {
  const { name } = useRoute()
  const lateCode = useLateCode()
  const Screen = lateCode ? lateCode.screensScheme[name]() : ScreenLoading
  return <Screen />
}
