import { Circle, G, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A capsule under a magnifying glass. */
export const MedicationSearchPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path
      d="M74 74L97 97"
      stroke={appColors.primary_purple}
      strokeLinecap="round"
      strokeWidth={11}
    />
    <Circle
      cx={53}
      cy={53}
      r={30}
      fill={appColors.background_white}
      stroke={appColors.primary_purple}
      strokeWidth={7}
    />
    <G transform="rotate(-45 53 53)">
      <Path d="M53 44H43A9 9 0 0 0 43 62H53Z" fill={appColors.primary_plum} />
      <Path d="M53 44H63A9 9 0 0 1 63 62H53Z" fill={appColors.secondary_plum} />
    </G>
  </Spot>
)
