import { Circle, G, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A globe with a clock before it. */
export const GlobePicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Circle cx={56} cy={56} r={36} fill={appColors.primary_purple} />
    <Path
      d="M56 20V92M20 56H92M56 20C32 38 32 74 56 92M56 20C80 38 80 74 56 92M27 35Q56 47 85 35M27 77Q56 65 85 77"
      fill="none"
      stroke={appColors.secondary_purple}
      strokeWidth={2}
    />
    <G stroke={appColors.primary_plum} strokeLinecap="round" strokeWidth={4}>
      <Circle cx={85} cy={84} r={18} fill={appColors.background_white} />
      <Path d="M85 74V84L92 89" fill="none" strokeLinejoin="round" />
    </G>
  </Spot>
)
