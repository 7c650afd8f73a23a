/*
 * Feeds one list of points to both the line and its dots, so moving a point moves both.
 */
import { Circle, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/**
 * Joining writes each pair with a comma, so the path becomes M38,72L53,54L67,64L82,44. Each x is
 * also a dot's key and must not repeat.
 */
const points = [
  [38, 72],
  [53, 54],
  [67, 64],
  [82, 44],
]

/** A card with a line that rises and falls. */
export const PatternsPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={24} y={30} width={72} height={58} rx={9} fill={appColors.background_white} />
    <Path
      d={`M${points.join('L')}`}
      fill="none"
      stroke={appColors.primary_purple}
      strokeLinejoin="round"
      strokeWidth={4}
    />
    {points.map(([x, y]) => (
      <Circle key={x} cx={x} cy={y} r={5} fill={appColors.primary_plum} />
    ))}
  </Spot>
)
