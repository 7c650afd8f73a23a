import { Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

/** An open book with a ribbon. */
export const BookPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Path d="M18 42H102V88H68Q60 94 52 88H18Z" fill={appColors.primary_purple} />
    <Path d="M24 35Q45 30 59 40V85Q45 77 24 81Z" fill={appColors.background_white} />
    <Path d="M96 35Q75 30 61 40V85Q75 77 96 81Z" fill={appColors.background_white} />
    <Path
      d="M32 47Q43 46 51 50M32 57Q43 56 51 60M32 67Q43 66 51 70M88 67Q77 66 69 70"
      fill="none"
      stroke={appColors.secondary_plum}
      strokeLinecap="round"
      strokeWidth={3}
    />
    <Path d="M75 34L86 33V58L80.5 53L75 59Z" fill={appColors.primary_plum} />
  </Spot>
)
