import { Circle, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A path that winds over the hills into the morning. */
export const StartJourneyPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Circle cx={74} cy={46} r={16} fill={appColors.accent_orange} />
    <Path
      d="M7 70C24 46 44 46 62 62C78 48 98 50 113 68C108 96 86 114 60 114C34 114 12 96 7 70Z"
      fill={appColors.primary_plumOpaque}
    />
    <Path
      d="M8 76C30 62 84 62 112 76C104 100 84 114 60 114C36 114 16 100 8 76Z"
      fill={appColors.primary_purple}
    />
    <Path
      d="M58 67C74 74 40 82 52 92C60 99 52 108 46 112C54 115 66 115 76 111C82 100 66 94 64 88C61 80 84 74 66 67Z"
      fill={appColors.background_white}
    />
  </Spot>
)
