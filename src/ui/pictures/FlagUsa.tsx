import { Circle, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { DiscEdge, RoundPicture } from './RoundPicture'

const STRIPE = 100 / 7
const stars = [14, 28, 42].flatMap((y) => [14, 28, 42].map((x) => ({ x, y })))

export const FlagUsa = ({ size }: { size: number }) => (
  <RoundPicture size={size} color="background_white">
    {[0, 2, 4, 6].map((row) => (
      <Rect
        key={row}
        y={row * STRIPE}
        width={100}
        height={STRIPE}
        fill={appColors.accent_redAlert}
      />
    ))}
    <Rect width={52} height={4 * STRIPE} fill={appColors.primary_blue} />
    {stars.map(({ x, y }) => (
      <Circle key={`${x} ${y}`} cx={x} cy={y} r={3.6} fill={appColors.background_white} />
    ))}
    <DiscEdge />
  </RoundPicture>
)
