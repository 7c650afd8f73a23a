import { Circle, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A bell that rings. */
export const BellPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Circle cx={60} cy={88} r={9} fill={appColors.primary_plum} />
    <Circle cx={60} cy={27} r={5} fill={appColors.primary_plum} />
    <Path
      d="M60 28C46 28 38 39 38 53V66L31 79Q29 85 35 85H85Q91 85 89 79L82 66V53C82 39 74 28 60 28Z"
      fill={appColors.primary_purple}
    />
    <Path
      d="M26 52Q26 39 35 30M94 52Q94 39 85 30"
      fill="none"
      stroke={appColors.primary_plum}
      strokeLinecap="round"
      strokeWidth={4}
    />
  </Spot>
)
