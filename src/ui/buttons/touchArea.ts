import { StyleSheet } from 'react-native'

import { TOUCH_SIZE } from '../theme/units'

/** Around what is smaller than a finger. */
export const touchArea = StyleSheet.create({
  area: {
    minWidth: TOUCH_SIZE,
    minHeight: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
})
