import { G, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A clipboard with three lines ticked off. */
export const ChecklistPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={32} y={26} width={56} height={72} rx={8} fill={appColors.background_white} />
    <Rect x={47} y={20} width={26} height={13} rx={5} fill={appColors.primary_purple} />
    {[49, 65, 81].map((y) => (
      <G key={y} fill="none" strokeLinecap="round" strokeLinejoin="round" strokeWidth={4}>
        <Path d={`M41 ${y}l4 4l7 -8`} stroke={appColors.primary_plum} />
        <Path d={`M60 ${y}H78`} stroke={appColors.primary_purpleOpaque} />
      </G>
    ))}
  </Spot>
)
