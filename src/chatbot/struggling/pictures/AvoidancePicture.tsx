import { Circle, Path, Rect } from 'react-native-svg'

import { Carer, Patient } from '@/ui/pictures/people'
import { appColors } from '@/ui/theme/colors'
import { ChatPicture } from '../../components/ChatPicture'

/** Two people who keep each other company, without having to talk. */
export const AvoidancePicture = () => (
  <ChatPicture>
    <Rect width={240} height={140} fill={appColors.background_plum_1} />
    <Circle cx={204} cy={38} r={17} fill={appColors.accent_orange} />
    <Path
      d="M24 46A8 8 0 0 1 26 31A12 12 0 0 1 49 30A8 8 0 0 1 52 46Z"
      fill={appColors.background_white}
    />
    <Path d="M0 98Q60 66 124 94T240 86V140H0Z" fill={appColors.secondary_plum} opacity={0.6} />
    <Carer transform="translate(108 42)" />
    <Patient transform="translate(36 44)" />
  </ChatPicture>
)
