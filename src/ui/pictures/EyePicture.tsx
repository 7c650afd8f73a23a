import { Circle, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** An open eye. */
export const EyePicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path
      d="M20 60Q60 14 100 60Q60 106 20 60Z"
      fill={appColors.background_white}
      stroke={appColors.primary_purple}
      strokeLinejoin="round"
      strokeWidth={5}
    />
    <Circle cx={60} cy={60} r={16} fill={appColors.primary_plum} />
    <Circle cx={60} cy={60} r={7} fill={appColors.primary_purple} />
    <Circle cx={66} cy={54} r={3.5} fill={appColors.background_white} />
  </Spot>
)
