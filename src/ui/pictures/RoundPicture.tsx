import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'

import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'

type Props = PropsWithChildren<{ size: number; color?: AppColor }>

/** A drawing, 100 by 100, cut to a disc of that size; the words beside it tell the same. */
export const RoundPicture = ({ size, color = 'background_plum_1', children }: Props) => (
  <View
    aria-hidden
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      overflow: 'hidden',
      backgroundColor: appColors[color],
    }}
  >
    <Svg height={size} viewBox="0 0 100 100" width={size}>
      {children}
    </Svg>
  </View>
)

/** Keeps the disc round where a white drawing lies on white. */
export const DiscEdge = () => (
  <Circle cx={50} cy={50} r={49} fill="none" stroke={appColors.border_gray_3} strokeWidth={2} />
)
