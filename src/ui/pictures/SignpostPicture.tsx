import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A signpost that points both ways. */
export const SignpostPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={56} y={22} width={8} height={78} rx={4} fill={appColors.background_white} />
    <Path
      d="M38 32H83L95 42L83 52H38Q35 52 35 49V35Q35 32 38 32Z"
      fill={appColors.primary_purple}
    />
    <Path d="M82 58H37L25 68L37 78H82Q85 78 85 75V61Q85 58 82 58Z" fill={appColors.primary_plum} />
  </Spot>
)
