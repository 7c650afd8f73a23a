import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A seedling in its pot. */
export const SproutPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path d="M60 74V46" stroke={appColors.primary_purple} strokeLinecap="round" strokeWidth={4} />
    <Path d="M60 58C42 60 32 50 32 36C48 34 60 42 60 58Z" fill={appColors.primary_plumOpaque} />
    <Path d="M60 50C59 32 72 22 90 24C90 40 79 51 60 50Z" fill={appColors.primary_plum} />
    <Path d="M42 78H78L74 97Q73 101 69 101H51Q47 101 46 97Z" fill={appColors.primary_purple} />
    <Rect x={37} y={69} width={46} height={11} rx={4} fill={appColors.background_white} />
  </Spot>
)
