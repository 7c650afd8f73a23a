import { Circle, G, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A closed envelope, and before it the four cells of a code. */
export const MailCodePicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={20} y={26} width={80} height={56} rx={8} fill={appColors.primary_plumOpaque} />
    <Path
      d="M22 30L54 57C58 60 62 60 66 57L98 30C97 27 95 26 92 26H28C25 26 23 27 22 30Z"
      fill={appColors.primary_purple}
    />
    <Rect x={14} y={70} width={92} height={30} rx={10} fill={appColors.background_white} />
    {[30, 50, 70, 90].map((x) => (
      <G key={x}>
        <Rect x={x - 8} y={76} width={16} height={18} rx={5} fill={appColors.secondary_purple} />
        <Circle cx={x} cy={85} r={3.4} fill={appColors.primary_plum} />
      </G>
    ))}
  </Spot>
)
