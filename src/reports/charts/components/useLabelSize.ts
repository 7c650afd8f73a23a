import { useWindowDimensions } from 'react-native'

import { MAX_FONT_SIZE_MULTIPLIER } from '@/ui/theme/fonts'
import { textSize } from '@/ui/theme/typography'

/** The font size of a chart's labels: a drawing does not follow the phone's text size by itself. */
export const useLabelSize = () =>
  textSize(10) * Math.min(useWindowDimensions().fontScale, MAX_FONT_SIZE_MULTIPLIER)
