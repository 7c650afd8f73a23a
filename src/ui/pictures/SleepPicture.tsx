import { Circle, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A moon and stars over a cloud. */
export const SleepPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path d="M58 26A32 32 0 1 0 90 66A26 26 0 0 1 58 26Z" fill={appColors.primary_purple} />
    <Path d="M79 30L82 38L90 41L82 44L79 52L76 44L68 41L76 38Z" fill={appColors.primary_plum} />
    <Circle cx={96} cy={54} r={2.5} fill={appColors.primary_plum} />
    <Path
      d="M54 96A9 9 0 0 1 54 78A14 14 0 0 1 81 77A9.5 9.5 0 0 1 82 96Z"
      fill={appColors.background_white}
    />
  </Spot>
)
