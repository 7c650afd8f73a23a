import { Circle, G, Path, Rect } from 'react-native-svg'

import { Carer, Patient } from '@/ui/pictures/people'
import { appColors } from '@/ui/theme/colors'

const { accent_orange, background_white, primary_blue, primary_plum, primary_purple } = appColors

const line = { fill: 'none', strokeLinecap: 'round', strokeWidth: 3.5 } as const

const HEART = 'M0 12C-18 0 -10 -14 0 -5C10 -14 18 0 0 12Z'

/** Somebody among hearts. */
export const SelfCare = () => (
  <>
    <Patient transform="translate(194 10) scale(0.84)" />
    <Path d={HEART} fill={primary_plum} transform="translate(184 36) rotate(-15)" />
    <Path d={HEART} fill={primary_plum} transform="translate(286 26) rotate(15) scale(0.7)" />
  </>
)

/** A steaming cup. */
export const Break = () => (
  <>
    <Path d="M262 54C284 50 284 78 258 76" {...line} stroke={background_white} strokeWidth={6} />
    <Path d="M206 46H264V70Q264 92 244 92H226Q206 92 206 70Z" fill={background_white} />
    <Rect x={206} y={56} width={58} height={9} fill={accent_orange} />
    {[221, 235, 249].map((x) => (
      <Path key={x} d={`M${x} 38q-6 -6 0 -12t0 -12`} {...line} stroke={primary_plum} />
    ))}
  </>
)

/** Two people, and what they say. */
export const Talking = () => (
  <>
    <Patient transform="translate(166 26) scale(0.66)" />
    <Carer transform="translate(244 28) scale(0.66)" />
    <Path
      d="M226 8H250Q258 8 258 16V24Q258 32 250 32H236L226 41V32Q218 32 218 24V16Q218 8 226 8Z"
      fill={background_white}
    />
    {[229, 238, 247].map((x) => (
      <Circle key={x} cx={x} cy={20} r={2.5} fill={primary_purple} />
    ))}
  </>
)

/** A calendar with days crossed out. */
export const Plans = () => (
  <>
    <Rect x={198} y={20} width={76} height={76} rx={8} fill={background_white} />
    <Path d="M198 38V28Q198 20 206 20H266Q274 20 274 28V38Z" fill={primary_plum} />
    <Path d="M216 14V25M256 14V25" {...line} stroke={primary_purple} />
    <Path
      d="M210 47l10 10m0 -10l-10 10M252 67l10 10m0 -10l-10 10"
      {...line}
      stroke={primary_plum}
    />
    <Path d={HEART} fill={accent_orange} transform="translate(236 70) scale(0.6)" />
    <G fill={appColors.background_purple_1}>
      <Circle cx={236} cy={52} r={5} />
      <Circle cx={257} cy={52} r={5} />
      <Circle cx={215} cy={72} r={5} />
    </G>
  </>
)

/** A smiling sun. */
export const Smile = () => (
  <G transform="translate(236 52)">
    {[-135, -90, -45, 0, 45, 90, 135].map((turn) => (
      <Path
        key={turn}
        d="M0 -35V-43"
        {...line}
        stroke={accent_orange}
        transform={`rotate(${turn})`}
      />
    ))}
    <Circle r={28} fill={accent_orange} />
    <Circle cx={-9} cy={-5} r={3} fill={primary_blue} />
    <Circle cx={9} cy={-5} r={3} fill={primary_blue} />
    <Path d="M-12 7Q0 19 12 7" {...line} stroke={primary_blue} />
  </G>
)
