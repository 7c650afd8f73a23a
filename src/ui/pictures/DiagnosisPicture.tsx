import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A clipboard with a heart, half filled in, beside a young plant. */
export const DiagnosisPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={26} y={24} width={56} height={76} rx={8} fill={appColors.primary_purple} />
    <Rect x={32} y={32} width={44} height={62} rx={4} fill={appColors.background_white} />
    <Rect x={42} y={18} width={24} height={14} rx={6} fill={appColors.primary_plumOpaque} />
    <Path d="M54 58C41 49 46 38 54 44C62 38 67 49 54 58Z" fill={appColors.primary_plum} />
    <Rect x={39} y={66} width={30} height={5} rx={2.5} fill={appColors.secondary_plum} />
    <Rect x={39} y={77} width={20} height={5} rx={2.5} fill={appColors.secondary_purple} />
    <Path d="M90 88V62" stroke={appColors.accent_green} strokeWidth={3.5} strokeLinecap="round" />
    <Path d="M90 72C78 72 75 63 76 56C86 56 91 62 90 72Z" fill={appColors.accent_green} />
    <Path d="M90 64C90 53 96 48 104 48C106 57 101 64 90 64Z" fill={appColors.primary_green} />
    <Path
      d="M78 84H102L98.5 98C98 100 97 101 95 101H85C83 101 82 100 81.5 98Z"
      fill={appColors.accent_orange}
    />
  </Spot>
)
