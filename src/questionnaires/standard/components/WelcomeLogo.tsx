import Svg, { Circle, G, Path } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { WelcomeTexts } from '../types'

const marks = {
  leaf: 'M66 23C65 12 72 8 81 8C81 18 77 23 66 23L74 15',
  waves: 'M65 12q4.25 -5 8.5 0t8.5 0M65 19q4.25 -5 8.5 0t8.5 0',
}

/** An emblem between two rules. */
export const WelcomeLogo = ({ logo }: { logo: NonNullable<WelcomeTexts['logo']> }) => (
  <Svg aria-hidden width={rem(147)} height={rem(31)} viewBox="0 0 147 31">
    <Circle cx={73.5} cy={15.5} r={15.5} fill={appColors.primary_purple} />
    <G fill="none" strokeLinecap="round" strokeLinejoin="round" strokeWidth={2}>
      <Path d="M2 15.5H48M99 15.5H145" stroke={appColors.secondary_plum} />
      <Path d={marks[logo]} stroke={appColors.primary_white} />
    </G>
  </Svg>
)
