import type { PropsWithChildren } from 'react'
import Svg, { Circle } from 'react-native-svg'

import { appColors } from '../theme/colors'

/** A small drawing, 120 by 120, before a soft disc; the words beside it tell the same. */
export const Spot = ({ size, children }: PropsWithChildren<{ size: number }>) => (
  <Svg aria-hidden height={size} viewBox="0 0 120 120" width={size}>
    <Circle cx={60} cy={60} r={54} fill={appColors.secondary_plum} opacity={0.45} />
    {children}
  </Svg>
)
