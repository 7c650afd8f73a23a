import type { ComponentType } from 'react'
import { Circle, Path } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'
import type { ExerciseId } from '../breathingCards'
import { Layer } from './Layer'
import type { Breathing } from './Layer'
import { CRESCENT, PETAL, SPARKLE, turns } from './shapes'

const { accent_orange, primary_blue, primary_plum, primary_purple, primary_white } = appColors

const Ripples = ({ fullness }: Breathing) => (
  <>
    <Layer fullness={fullness} scale={[0.42, 1]}>
      <Circle r={49} fill={primary_purple} opacity={0.1} />
    </Layer>
    <Layer fullness={fullness} scale={[0.48, 1]}>
      <Circle r={40} fill={primary_purple} opacity={0.16} />
    </Layer>
    <Layer fullness={fullness} scale={[0.56, 1]}>
      <Circle r={31} fill={primary_purple} opacity={0.28} />
    </Layer>
    <Layer fullness={fullness} scale={[0.7, 1]}>
      <Circle r={22} fill={primary_purple} />
    </Layer>
  </>
)

const Night = ({ fullness }: Breathing) => (
  <>
    <Layer fullness={fullness} scale={[0.44, 1]}>
      <Circle r={49} fill={primary_blue} opacity={0.16} />
      <Circle r={43} fill={primary_blue} />
    </Layer>
    <Layer fullness={fullness} scale={[0.4, 1]} turn={[-50, 0]} opacity={[0, 1]}>
      {turns(11).map((turn, index) => (
        <Path
          key={turn}
          d={SPARKLE}
          fill={primary_white}
          transform={`rotate(${turn}) translate(0 ${27 + ((index * 7) % 11)}) scale(${0.2 + (index % 3) * 0.14})`}
        />
      ))}
    </Layer>
    <Layer fullness={fullness} scale={[0.6, 1]} turn={[-15, 0]}>
      <Path d={CRESCENT} fill={appColors.secondary_orange} transform="scale(0.36)" />
    </Layer>
  </>
)

const Petals = ({ fill, opacity }: { fill: string; opacity: number }) =>
  turns(8).map((turn) => (
    <Path key={turn} d={PETAL} fill={fill} opacity={opacity} transform={`rotate(${turn})`} />
  ))

const Blossom = ({ fullness }: Breathing) => (
  <>
    <Layer fullness={fullness} scale={[0.4, 1]} turn={[-45, 0]}>
      <Petals fill={appColors.primary_plumOpaque} opacity={0.35} />
    </Layer>
    <Layer fullness={fullness} scale={[0.34, 0.72]} turn={[45, 22.5]}>
      <Petals fill={primary_plum} opacity={0.4} />
    </Layer>
    <Layer fullness={fullness} scale={[0.6, 1]}>
      <Circle r={7} fill={accent_orange} />
    </Layer>
  </>
)

/** Each swells with the breath in until it fills its frame, and sinks with the breath out. */
export const animations: Record<ExerciseId, ComponentType<Breathing>> = {
  anxietyBreathing: Ripples,
  sleepWellBreathing: Night,
  relaxationBreathing: Blossom,
}
