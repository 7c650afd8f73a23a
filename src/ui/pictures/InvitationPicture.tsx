import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** A letter with a heart that comes out of its envelope. */
export const InvitationPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path d="M22 56L60 28L98 56V98H22Z" fill={appColors.primary_purple} />
    <Rect x={32} y={22} width={56} height={66} rx={6} fill={appColors.background_white} />
    <Path d="M60 60C38 45 46 27 60 37C74 27 82 45 60 60Z" fill={appColors.primary_plum} />
    <Path
      d="M22 58L60 84L98 58V94C98 98 96 100 92 100H28C24 100 22 98 22 94Z"
      fill={appColors.primary_plumOpaque}
    />
    <Path
      d="M24 99L60 72L96 99C95 100 94 100 92 100H28C26 100 25 100 24 99Z"
      fill={appColors.secondary_plum}
    />
  </Spot>
)
