import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A sheet with a chart, half out of its envelope. */
export const ReportMailPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={22} y={52} width={76} height={44} rx={7} fill={appColors.primary_purple} />
    <Rect x={33} y={20} width={54} height={62} rx={6} fill={appColors.background_white} />
    <Rect x={41} y={28} width={24} height={4} rx={2} fill={appColors.secondary_purple} />
    <Path
      d="M42 56L53 44L64 52L78 38"
      fill="none"
      stroke={appColors.primary_plum}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={4}
    />
    <Path
      d="M22 57L55 76C58 78 62 78 65 76L98 57V89C98 93 95 96 91 96H29C25 96 22 93 22 89Z"
      fill={appColors.primary_plumOpaque}
    />
  </Spot>
)
