import { Circle, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A phone that something new is on its way to. */
export const UpdatePicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={34} y={14} width={52} height={92} rx={11} fill={appColors.primary_purple} />
    <Rect x={39} y={22} width={42} height={72} rx={5} fill={appColors.background_white} />
    <Circle cx={60} cy={100} r={2.6} fill={appColors.background_white} />
    <Path
      d="M60 34V64M48 53L60 65L72 53"
      fill="none"
      stroke={appColors.primary_plum}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={6}
    />
    <Rect x={46} y={77} width={28} height={6} rx={3} fill={appColors.secondary_plum} />
  </Spot>
)
