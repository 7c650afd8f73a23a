import { StyleSheet } from 'react-native'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'

/** Fills a frame of any shape whose own picture is missing. */
export const HillsPicture = () => (
  <Svg
    aria-hidden
    height="100%"
    preserveAspectRatio="xMidYMid slice"
    style={StyleSheet.absoluteFill}
    viewBox="0 0 300 200"
    width="100%"
  >
    <Rect width={300} height={200} fill={appColors.background_plum_1} />
    <Circle cx={180} cy={88} r={26} fill={appColors.background_white} />
    <Path
      d="M0 118C50 88 100 92 150 112S250 124 300 100V200H0Z"
      fill={appColors.background_plum_3}
    />
    <Path
      d="M0 152C60 164 110 152 160 140S260 128 300 146V200H0Z"
      fill={appColors.primary_plumOpaque}
    />
  </Svg>
)
