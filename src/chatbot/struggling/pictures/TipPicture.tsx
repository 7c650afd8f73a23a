import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'

/** Fills its frame: a motif, 320 by 120, behind a dark hill on which white words can stand. */
export const TipPicture = ({ children }: PropsWithChildren) => (
  <Svg
    aria-hidden
    height="100%"
    preserveAspectRatio="xMidYMax slice"
    style={StyleSheet.absoluteFill}
    viewBox="0 0 320 120"
    width="100%"
  >
    <Rect width={320} height={120} fill={appColors.background_plum_1} />
    <Circle cx={236} cy={58} r={52} fill={appColors.secondary_plum} opacity={0.45} />
    <Path d="M0 58Q50 36 110 62T230 84V120H0Z" fill={appColors.secondary_plum} />
    <Path
      d="M44 32A8 8 0 0 1 46 17A12 12 0 0 1 69 16A8 8 0 0 1 72 32Z"
      fill={appColors.background_white}
    />
    {children}
    <Path d="M0 74Q80 64 160 78T320 86V120H0Z" fill={appColors.primary_purple} />
  </Svg>
)
