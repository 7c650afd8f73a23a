import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A goblet with a star on it. */
export const GobletPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path
      d="M40 36H27C27 52 33 59 44 60M80 36H93C93 52 87 59 76 60"
      fill="none"
      stroke={appColors.primary_plum}
      strokeLinejoin="round"
      strokeWidth={5}
    />
    <Rect x={55} y={70} width={10} height={18} fill={appColors.primary_plum} />
    <Path d="M38 27H82V51A22 22 0 0 1 38 51Z" fill={appColors.primary_purple} />
    <Path
      d="M60 36L63.5 44L72 45L65.5 50.5L67.5 59L60 54.5L52.5 59L54.5 50.5L48 45L56.5 44Z"
      fill={appColors.background_white}
    />
    <Rect x={42} y={86} width={36} height={10} rx={4} fill={appColors.primary_purple} />
  </Spot>
)
