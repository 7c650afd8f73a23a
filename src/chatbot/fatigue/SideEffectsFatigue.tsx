import { Circle, Path, Rect } from 'react-native-svg'

import { Patient } from '@/ui/pictures/people'
import { appColors } from '@/ui/theme/colors'
import { ChatPicture } from '../components/ChatPicture'

/** Somebody who rests in an armchair, under a blanket and with a cup of tea at hand. */
export const SideEffectsFatigue = () => (
  <ChatPicture>
    <Rect width={240} height={140} fill={appColors.background_plum_1} />
    <Rect y={124} width={240} height={16} fill={appColors.background_purple_1} />
    <Rect x={166} y={20} width={48} height={48} rx={8} fill={appColors.secondary_blue} />
    <Circle cx={197} cy={37} r={8} fill={appColors.accent_orange} />
    <Rect x={48} y={30} width={88} height={90} rx={26} fill={appColors.secondary_plum} />
    <Patient transform="translate(57 22) scale(0.7)" />
    <Path d="M52 96C70 84 112 98 132 88V126H52Z" fill={appColors.secondary_teal} />
    <Rect x={34} y={80} width={24} height={48} rx={12} fill={appColors.primary_purple} />
    <Rect x={126} y={80} width={24} height={48} rx={12} fill={appColors.primary_purple} />
    <Path
      d="M170 102H210M190 102V127M180 127H200"
      stroke={appColors.primary_purple}
      strokeLinecap="round"
      strokeWidth={4}
    />
    <Circle cx={198} cy={91} r={4} fill="none" stroke={appColors.primary_plum} strokeWidth={2} />
    <Path
      d="M180 85H197V94A6 6 0 0 1 191 100H186A6 6 0 0 1 180 94Z"
      fill={appColors.primary_plum}
    />
  </ChatPicture>
)
