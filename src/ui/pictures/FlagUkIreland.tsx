import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { DiscEdge, RoundPicture } from './RoundPicture'

const DIAGONALS = 'M0 0L100 56M0 56L100 0'
const CROSS = 'M50 0V56M0 28H100'

/** The flag of the United Kingdom above that of Ireland. */
export const FlagUkIreland = ({ size }: { size: number }) => (
  <RoundPicture size={size} color="primary_blue">
    <Path d={DIAGONALS} stroke={appColors.background_white} strokeWidth={13} />
    <Path d={DIAGONALS} stroke={appColors.accent_redAlert} strokeWidth={5} />
    <Path d={CROSS} stroke={appColors.background_white} strokeWidth={22} />
    <Path d={CROSS} stroke={appColors.accent_redAlert} strokeWidth={12} />
    <Rect y={52} width={100} height={48} fill={appColors.background_white} />
    <Rect y={56} width={35} height={44} fill={appColors.accent_green} />
    <Rect x={65} y={56} width={35} height={44} fill={appColors.accent_orange} />
    <DiscEdge />
  </RoundPicture>
)
