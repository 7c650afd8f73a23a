import { memo } from 'react'
import Svg, { Circle, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'

/** From the happiest face to the saddest. */
export type Mood = 1 | 2 | 3 | 4 | 5

const mouths: Record<Mood, string> = {
  1: 'M26 56C32 84 68 84 74 56Z',
  2: 'M28 60C36 76 64 76 72 60',
  3: 'M30 66H70',
  4: 'M28 73C36 59 64 59 72 73',
  5: 'M30 78C34 58 66 58 70 78Z',
}
const SAD_BROWS = 'M18 28L36 20M82 28L64 20'

/** Only the features, to lie on a disc of any colour. */
export const Face = memo(function Face({ mood, size }: { mood: Mood; size: number }) {
  return (
    <Svg aria-hidden height={size} viewBox="0 0 100 100" width={size}>
      <Circle cx={32} cy={38} r={7} fill={appColors.primary_blue} />
      <Circle cx={68} cy={38} r={7} fill={appColors.primary_blue} />
      <Path
        d={mood === 5 ? `${mouths[mood]}${SAD_BROWS}` : mouths[mood]}
        fill={mood === 1 || mood === 5 ? appColors.primary_blue : 'none'}
        stroke={appColors.primary_blue}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={7}
      />
    </Svg>
  )
})
