import Svg, { Circle, Path, Rect } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'

/** A sleeping phone beside a cup of tea: the app is taking a break. */
export const DowntimePicture = () => (
  <Svg viewBox="0 0 280 190" width="100%" height="100%" aria-hidden>
    <Circle cx={140} cy={95} r={88} fill={appColors.primary_plum} opacity={0.45} />
    <Rect x={96} y={22} width={84} height={146} rx={16} fill={appColors.background_white} />
    <Rect x={104} y={34} width={68} height={116} rx={8} fill={appColors.secondary_purple} />
    <Path
      d="M118 92c5 6 13 6 18 0M142 92c5 6 13 6 18 0M130 112c5 4 13 4 18 0"
      fill="none"
      stroke={appColors.primary_purple}
      strokeLinecap="round"
      strokeWidth={4}
    />
    <Path
      d="M182 40h16l-16 18h16M204 18h12l-12 14h12"
      fill="none"
      stroke={appColors.background_white}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={4}
    />
    <Path d="M198 130h44v20c0 12-8 18-22 18s-22-6-22-18z" fill={appColors.secondary_plum} />
    <Path
      d="M242 136c14-2 14 20 0 20"
      fill="none"
      stroke={appColors.secondary_plum}
      strokeWidth={6}
    />
    <Path
      d="M212 120c-5-7 5-9 0-16M227 120c-5-7 5-9 0-16"
      fill="none"
      stroke={appColors.background_white}
      strokeLinecap="round"
      strokeWidth={3}
    />
    <Rect x={40} y={166} width={212} height={5} rx={2.5} fill={appColors.background_white} />
  </Svg>
)
