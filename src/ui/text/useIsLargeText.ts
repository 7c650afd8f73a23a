import { useWindowDimensions } from 'react-native'

import { textScale } from '@/platform/textScale'

const LARGE_TEXT = 1.2

/** Whether the phone's text is so large that what shares a row needs a row each. */
export const useIsLargeText = () => useWindowDimensions().fontScale * textScale >= LARGE_TEXT
