import { Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

export const HeartPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path d="M60 92C14 62 30 22 60 44C90 22 106 62 60 92Z" fill={appColors.primary_plum} />
    <Path
      d="M38 54Q38 45 46 45"
      fill="none"
      stroke={appColors.primary_white}
      strokeLinecap="round"
      strokeWidth={3.5}
    />
    <Path
      d="M92 20Q93 27 100 28Q93 29 92 36Q91 29 84 28Q91 27 92 20Z"
      fill={appColors.accent_orange}
    />
  </Spot>
)
