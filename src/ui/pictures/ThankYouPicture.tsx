/*
 * Paints the large heart first and its eyes and mouth over it, then places one shared outline
 * twice as the small hearts.
 */
import { Circle, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/**
 * Drawn around 0 0, so that turning and scaling leave it in place and translate alone decides
 * where it sits. Transforms work from right to left: the second heart is scaled, then turned, then
 * moved to 24 24.
 */
const SMALL_HEART = 'M0 8C-9 1 -7 -7 0 -3C7 -7 9 1 0 8Z'

/** A smiling heart with two small ones that fly off. */
export const ThankYouPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path
      d="M60 98C22 74 20 34 44 34C52 34 58 39 60 45C62 39 68 34 76 34C100 34 98 74 60 98Z"
      fill={appColors.primary_plum}
    />
    <Circle cx={48} cy={58} r={3.6} fill={appColors.background_white} />
    <Circle cx={72} cy={58} r={3.6} fill={appColors.background_white} />
    <Path
      d="M50 68C54 76 66 76 70 68"
      fill="none"
      stroke={appColors.background_white}
      strokeLinecap="round"
      strokeWidth={3.6}
    />
    <Path d={SMALL_HEART} fill={appColors.primary_purple} transform="translate(96 28) rotate(16)" />
    <Path
      d={SMALL_HEART}
      fill={appColors.primary_plumOpaque}
      transform="translate(24 24) rotate(-18) scale(0.8)"
    />
  </Spot>
)
