import { Circle, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A padlock with a tick: closed, and safe. */
export const NewPasswordPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path
      d="M42 56V42C42 18 78 18 78 42V56"
      fill="none"
      stroke={appColors.primary_purple}
      strokeWidth={9}
    />
    <Rect x={28} y={52} width={64} height={48} rx={12} fill={appColors.primary_plum} />
    <Circle cx={60} cy={72} r={6.5} fill={appColors.background_white} />
    <Rect x={57} y={74} width={6} height={14} rx={3} fill={appColors.background_white} />
    <Circle cx={92} cy={94} r={14} fill={appColors.primary_purple} />
    <Path
      d="M86 94L90.5 99L98.5 89.5"
      fill="none"
      stroke={appColors.background_white}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={4}
    />
  </Spot>
)
