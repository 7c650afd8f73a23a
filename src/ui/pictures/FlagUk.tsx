import { Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { DiscEdge, RoundPicture } from './RoundPicture'

const DIAGONALS = 'M0 0L100 100M0 100L100 0'
const CROSS = 'M50 0V100M0 50H100'

export const FlagUk = ({ size }: { size: number }) => (
  <RoundPicture size={size} color="primary_blue">
    <Path d={DIAGONALS} stroke={appColors.background_white} strokeWidth={16} />
    <Path d={DIAGONALS} stroke={appColors.accent_redAlert} strokeWidth={6} />
    <Path d={CROSS} stroke={appColors.background_white} strokeWidth={28} />
    <Path d={CROSS} stroke={appColors.accent_redAlert} strokeWidth={16} />
    <DiscEdge />
  </RoundPicture>
)
