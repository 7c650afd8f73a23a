import { Circle, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** Two speech bubbles that answer each other. */
export const CommunicationPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path
      d="M60 54H90Q99 54 99 63V78Q99 87 90 87V98L77 87H60Q51 87 51 78V63Q51 54 60 54Z"
      fill={appColors.background_white}
    />
    <Path
      d="M31 28H68Q78 28 78 38V58Q78 68 68 68H45L31 80V68Q21 68 21 58V38Q21 28 31 28Z"
      fill={appColors.primary_purple}
    />
    {[37, 50, 63].map((x) => (
      <Circle key={x} cx={x} cy={48} r={4} fill={appColors.background_white} />
    ))}
  </Spot>
)
