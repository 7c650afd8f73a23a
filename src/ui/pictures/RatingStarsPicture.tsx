import Svg, { Path } from 'react-native-svg'

import { appColors } from '../theme/colors'

// A star with soft corners, around its own middle.
const STAR =
  'M0 -20C2 -20 3 -19 4 -17L8 -8L18 -7C21 -6 22 -3 20 -1L12 6L14 16C15 19 12 21 9 20L0 15L-9 20C-12 21 -15 19 -14 16L-12 6L-20 -1C-22 -3 -21 -6 -18 -7L-8 -8L-4 -17C-3 -19 -2 -20 0 -20Z'

const stars = [
  { x: 27, y: 58, size: 0.8, turn: -14 },
  { x: 72, y: 42, size: 1, turn: -7 },
  { x: 125, y: 36, size: 1.3, turn: 0 },
  { x: 178, y: 42, size: 1, turn: 7 },
  { x: 223, y: 58, size: 0.8, turn: 14 },
]

/** Five stars in a bow; the words below tell what they are for. */
export const RatingStarsPicture = () => (
  <Svg aria-hidden height="100%" viewBox="0 0 250 84" width="100%">
    <Path
      d="M14 78C70 56 180 56 236 78"
      fill="none"
      stroke={appColors.secondary_plum}
      strokeLinecap="round"
      strokeWidth={5}
      opacity={0.45}
    />
    {stars.map(({ x, y, size, turn }) => (
      <Path
        key={x}
        d={STAR}
        fill={appColors.accent_orange}
        transform={`translate(${x} ${y}) rotate(${turn}) scale(${size})`}
      />
    ))}
  </Svg>
)
