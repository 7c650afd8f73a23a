import { appColors } from '../theme/colors'

// Rows fade away under the edges of a list and of a wheel.
export const topGradientColors = [appColors.primary_white, appColors.primary_transparent] as const
export const bottomGradientColors = [
  appColors.primary_transparent,
  appColors.primary_white,
] as const
