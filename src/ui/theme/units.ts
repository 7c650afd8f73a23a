import { Dimensions } from 'react-native'

import { device } from '@/platform/device'

// Sizes are designed on these screens and scaled to the window that the app has at its start.
const reference = device.isTablet ? { width: 768, height: 1024 } : { width: 375, height: 812 }

const { width, height } = Dimensions.get('window')

export const entireScreenWidth = width
export const entireScreenHeight = height

/** Widths, font sizes, radii and icons. */
export const rem = (x = 1) => (x * entireScreenWidth) / reference.width
/** Heights and vertical gaps. */
export const vrem = (y = 1) => (y * entireScreenHeight) / reference.height

/** The least that a finger needs, on a screen of any size. */
export const TOUCH_SIZE = 44
