import type { PropsWithChildren } from 'react'
import Svg, { Circle, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'

/**
 * A drawing above a ground line, 300 by 240, that is fitted whole into the frame around it.
 * The words beside it tell the same, so screen readers pass over it.
 */
export const Scene = ({ children }: PropsWithChildren) => (
  <Svg aria-hidden height="100%" viewBox="0 0 300 240" width="100%">
    {children}
    <Rect x={14} y={212} width={272} height={7} rx={3.5} fill={appColors.primary_purple} />
  </Svg>
)

export const SceneDisc = () => (
  <Circle cx={150} cy={112} r={101} fill={appColors.secondary_plum} opacity={0.45} />
)
