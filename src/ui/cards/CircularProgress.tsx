import Svg, { Circle, G } from 'react-native-svg'

import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'

type Props = {
  percentage: number
  size: number
  strokeWidth: number
  strokeColor: AppColor
  /** Of the rest of the circle, which is not drawn without one. */
  trackColor?: AppColor
}

/** An arc that runs clockwise from twelve o'clock. */
export function CircularProgress({
  percentage,
  size,
  strokeWidth,
  strokeColor,
  trackColor,
}: Props) {
  const centre = size / 2
  const circle = { cx: centre, cy: centre, r: (size - strokeWidth) / 2 }
  const length = 2 * Math.PI * circle.r
  return (
    <Svg aria-hidden height={size} width={size}>
      <G fill="none" strokeWidth={strokeWidth} transform={`rotate(-90 ${centre} ${centre})`}>
        {trackColor && <Circle {...circle} stroke={appColors[trackColor]} />}
        {/* Its round ends would leave a dot of an arc without length. */}
        {percentage > 0 && (
          <Circle
            {...circle}
            stroke={appColors[strokeColor]}
            strokeDasharray={[(length * percentage) / 100, length]}
            strokeLinecap="round"
          />
        )}
      </G>
    </Svg>
  )
}
