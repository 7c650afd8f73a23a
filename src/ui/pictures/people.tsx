/*
 * Builds three people from shared shoulders, skin and face, each adding its own clothes and hair.
 * All parts use the same coordinates, and a person's transform moves and scales them together.
 * Order matters, as later shapes cover earlier ones: shoulders come before Skin so that the neck
 * lies over the clothes, and Face comes last.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg'

import { appColors } from '../theme/colors'

/** Each person is drawn in a square of 100 and ends below the shoulders at its lower edge. */
type Props = { transform?: string }

/**
 * Runs to 104, a little past the square, so no gap shows at the lower edge. In a scene the ground
 * line hides the end: moved down by 104 and scaled by 1.1, it stops at about 218, within the
 * line's 212 to 219.
 */
const SHOULDERS = 'M6 104C6 84 26 76 50 76C74 76 94 84 94 104Z'

/**
 * The shade is the opacity of a black layer over the colour, from 0 for none to 1 for black.
 * Tanned and dark share one colour and differ only in this number.
 */
const skins = {
  light: { color: appColors.secondary_pink, shade: 0 },
  tanned: { color: appColors.secondary_red, shade: 0.1 },
  dark: { color: appColors.secondary_red, shade: 0.42 },
}

/**
 * Draws the neck and head twice in the same place, first in the plain colour and then in black at
 * the tone's shade.
 */
const Skin = ({ tone }: { tone: keyof typeof skins }) => {
  const { color, shade } = skins[tone]
  // The opacity sits on the group and not on its shapes, so the shade is not doubled where neck
  // and head overlap, between 56 and 65. Left out, the group is opaque.
  const head = (fill: string, opacity?: number) => (
    <G fill={fill} opacity={opacity}>
      <Path d="M40 56H60V78C60 86 40 86 40 78Z" />
      <Ellipse cx={50} cy={40} rx={23} ry={25} />
    </G>
  )
  return (
    <>
      {head(color)}
      {head(appColors.primary_black, shade)}
    </>
  )
}

/**
 * Mirrored about x 50, the middle of the head in Skin, so it fits every person unchanged. The
 * cheeks are translucent and take on the skin beneath.
 */
const Face = () => (
  <>
    <Circle cx={41.5} cy={42} r={2.6} fill={appColors.primary_blue} />
    <Circle cx={58.5} cy={42} r={2.6} fill={appColors.primary_blue} />
    <Circle cx={35.5} cy={49} r={4} fill={appColors.primary_plum} opacity={0.2} />
    <Circle cx={64.5} cy={49} r={4} fill={appColors.primary_plum} opacity={0.2} />
    <Path
      d="M43 51C45.5 56 54.5 56 57 51"
      fill="none"
      stroke={appColors.primary_blue}
      strokeLinecap="round"
      strokeWidth={2.6}
    />
  </>
)

/** Somebody with a headscarf. */
export const Patient = ({ transform }: Props) => (
  <G transform={transform}>
    <Path
      d="M70 32C80 36 88 48 84 64C78 60 72 52 70 42C72 54 72 62 68 70C62 60 64 42 70 32Z"
      fill={appColors.primary_purple}
    />
    <Path d={SHOULDERS} fill={appColors.primary_plumOpaque} />
    <Skin tone="light" />
    <Path d="M26 38C20 2 80 2 74 38C62 25 38 25 26 38Z" fill={appColors.primary_plum} />
    <Circle cx={73} cy={35} r={5} fill={appColors.primary_purple} />
    <Face />
  </G>
)

/** Somebody with long hair and a heart on the jumper. */
export const Carer = ({ transform }: Props) => (
  <G transform={transform}>
    <Path
      d="M22 70C14 24 28 10 50 10C72 10 86 24 78 70C70 78 30 78 22 70Z"
      fill={appColors.primary_blue}
    />
    <Path d={SHOULDERS} fill={appColors.accent_orange} />
    <Skin tone="tanned" />
    <Path
      d="M26 42C20 3 80 3 74 42C64 38 58 30 55 23C49 32 38 40 26 42Z"
      fill={appColors.primary_blue}
    />
    <Path d="M50 101C38 93 42 83 50 89C58 83 62 93 50 101Z" fill={appColors.primary_plum} />
    <Face />
  </G>
)

/** Somebody in a doctor's coat, with a stethoscope. */
export const Clinician = ({ transform }: Props) => (
  <G transform={transform}>
    <Path d={SHOULDERS} fill={appColors.secondary_blue} />
    <Path d="M34 77L50 102L66 77Z" fill={appColors.background_white} />
    <Skin tone="dark" />
    <Path
      d="M32 78C28 92 34 98 40 98M68 78C71 84 71 88 70 91"
      fill="none"
      stroke={appColors.primary_purple}
      strokeLinecap="round"
      strokeWidth={3.6}
    />
    <Circle cx={69} cy={94} r={4.6} fill={appColors.primary_purple} />
    <Path
      d="M26 40C18 4 82 4 74 40C72 31 68 27 50 27C32 27 28 31 26 40Z"
      fill={appColors.primary_black}
    />
    <Face />
  </G>
)
