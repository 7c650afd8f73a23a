import type { ComponentType, PropsWithChildren } from 'react'
import Svg, { Circle, G, Path } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { ExerciseId } from '../breathingCards'
import { CRESCENT, PETAL, SPARKLE, turns } from './shapes'

const { accent_orange, primary_blue, primary_plum, primary_purple, primary_white } = appColors

const Preview = ({ children }: PropsWithChildren) => (
  <Svg aria-hidden height={rem(88)} viewBox="-50 -50 100 100" width={rem(88)}>
    {children}
  </Svg>
)

const Ripples = () => (
  <Preview>
    <G fill={primary_purple}>
      <Circle r={48} opacity={0.12} />
      <Circle r={38} opacity={0.22} />
      <Circle r={27} />
    </G>
    <Path
      d="M-14-5H3A5 5 0 1 0-1.5-12M-16 1H11A5 5 0 1 0 7-7M-11 7H2A4.5 4.5 0 1 1-2 13.5"
      fill="none"
      stroke={primary_white}
      strokeLinecap="round"
      strokeWidth={2.5}
    />
  </Preview>
)

const Night = () => (
  <Preview>
    <Circle r={48} fill={primary_blue} opacity={0.14} />
    <Circle r={39} fill={primary_blue} />
    <Path d={CRESCENT} fill={appColors.secondary_orange} transform="translate(-2 2) scale(0.46)" />
    <Path d={SPARKLE} fill={primary_white} transform="translate(15 -12)" />
    <Path d={SPARKLE} fill={primary_white} transform="translate(-22 -18) scale(0.5)" />
    <Path d={SPARKLE} fill={primary_white} transform="translate(27 6) scale(0.5)" />
  </Preview>
)

const Blossom = () => (
  <Preview>
    {turns(8).map((turn) => (
      <Path key={turn} d={PETAL} fill={primary_plum} opacity={0.38} transform={`rotate(${turn})`} />
    ))}
    <Circle r={8} fill={accent_orange} />
  </Preview>
)

export const previews: Record<ExerciseId, ComponentType> = {
  anxietyBreathing: Ripples,
  sleepWellBreathing: Night,
  relaxationBreathing: Blossom,
}
