import { Circle, G, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

const SOLE =
  'M-9 -12C-9 -19 9 -18 11 -8C12 0 7 7 6 17C5 26 -7 26 -7 17C-7 10 -2 7 -3 1C-4 -4 -9 -6 -9 -12Z'
const TOES = [
  [-6, -24, 4.2],
  [2, -24, 2.8],
  [7.5, -21.5, 2.4],
  [11.5, -17.5, 2],
]

const RightFoot = ({ fill, transform }: { fill: string; transform: string }) => (
  <G fill={fill} transform={transform}>
    <Path d={SOLE} />
    {TOES.map(([x, y, radius]) => (
      <Circle key={x} cx={x} cy={y} r={radius} />
    ))}
  </G>
)

/** The prints of two bare feet, one a step ahead. */
export const FootprintsPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <RightFoot fill={appColors.primary_purple} transform="translate(43 72) scale(-1 1) rotate(6)" />
    <RightFoot fill={appColors.primary_plum} transform="translate(75 52) rotate(6)" />
  </Spot>
)
