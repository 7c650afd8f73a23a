import { Circle, G, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Spot } from './Spot'

const HAND = 'M42 102V94L27 79V60a4.5 4.5 0 0 1 9 0V73L43 79M41 70a4 4 0 0 1 6 -1L56 80V102'

/** Two raised hands under a round sign of information. */
export const HelpPicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <G strokeLinecap="round" strokeLinejoin="round" strokeWidth={3}>
      <G fill="none" stroke={appColors.primary_purple}>
        <Path d={HAND} />
        <Path d={HAND} transform="translate(120 0) scale(-1 1)" />
      </G>
      <Circle
        cx={60}
        cy={39}
        r={19}
        fill={appColors.background_white}
        stroke={appColors.primary_purple}
      />
      <Path d="M60 30V30.1M60 38V49" stroke={appColors.primary_plum} strokeWidth={4.5} />
    </G>
  </Spot>
)
