import { appColors } from './colors'

// What scrolls fades away under the edges of its white frame.
export const topGradientColors = [appColors.primary_white, appColors.primary_transparent] as const
export const bottomGradientColors = [
  appColors.primary_transparent,
  appColors.primary_white,
] as const
