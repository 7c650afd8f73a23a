import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** Two books, one on the other. */
export const TwoBooksPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={33} y={37} width={60} height={22} rx={6} fill={appColors.primary_plum} />
    <Rect x={43} y={42} width={50} height={12} rx={3} fill={appColors.background_white} />
    <Rect x={25} y={61} width={68} height={24} rx={6} fill={appColors.primary_purple} />
    <Rect x={25} y={66} width={57} height={14} rx={3} fill={appColors.background_white} />
    <Path d="M38 73H50V94L44 89L38 94Z" fill={appColors.primary_plumOpaque} />
  </Spot>
)
