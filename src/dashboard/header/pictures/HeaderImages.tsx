/*
 * Composes the header pictures, one for each Occasion, from the same Landscape with other colours
 * and other things in the sky. What is passed as heaven is painted before the mountains and can
 * sink behind them, while the children are painted last, over everything. The header looks its
 * picture up in headerImages by occasion.
 */
import type { ComponentType } from 'react'
import { Path } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'
import type { Occasion } from '../greeting'
import { Balloon, Bird, Cloud, Glow, Landscape, Star, Sun } from './Landscape'

const { accent_orange, primary_plum, primary_plumOpaque, primary_purple, primary_white } = appColors

/**
 * The disc of the sun has a radius of 28 * 1.1, about 31, so from y 136 it reaches down to about
 * 167, and the mountains hide its lower part as at sunrise.
 */
const Morning = () => (
  <Landscape
    sky={['#F3E3F1', '#FDE7C4']}
    land={['#E3B3CD', '#BC7FB4', '#7E3C94', primary_purple]}
    heaven={<Sun x={256} y={136} size={1.1} fill="#FAC46E" />}
  >
    <Cloud x={92} y={94} size={0.9} />
    <Cloud x={336} y={84} size={0.65} />
    <Bird x={168} y={98} size={1} />
    <Bird x={190} y={108} size={0.7} />
  </Landscape>
)

/**
 * Here the disc has a radius of 22.4 around y 86 and stands wholly clear of the mountains.
 */
const Afternoon = () => (
  <Landscape
    sky={['#B9DCF4', '#EDF6F6']}
    land={['#A9CAD6', '#7DB5A2', '#38807A', '#1F585F']}
    heaven={<Sun x={298} y={86} size={0.8} fill="#FBD37F" />}
  >
    <Cloud x={84} y={96} size={1.1} />
    <Cloud x={266} y={116} size={0.85} />
    <Bird x={178} y={102} size={0.8} />
  </Landscape>
)

/**
 * The moon is cut out by two arcs, of radius 20 and 16, that leave a crescent. Its path has
 * absolute coordinates, so whoever moves it must move the Glow behind it as well.
 */
const Evening = () => (
  <Landscape
    sky={['#B3ABDD', '#F4C6C6']}
    land={['#A186BE', '#71609F', '#443F79', appColors.primary_blue]}
    heaven={<Glow x={288} y={94} size={0.75} fill={primary_white} />}
  >
    <Path d="M290 74A20 20 0 1 0 308 99A16 16 0 0 1 290 74Z" fill="#FFF6DC" />
    <Star x={74} y={78} size={1} />
    <Star x={118} y={102} size={0.6} />
    <Star x={112} y={46} size={0.5} />
    <Star x={204} y={96} size={0.75} />
    <Star x={252} y={40} size={0.6} />
    <Star x={346} y={58} size={0.8} />
  </Landscape>
)

/**
 * Landscape requires a heaven, and with neither sun nor moon in this picture a cloud takes that
 * place.
 */
const Birthday = () => (
  <Landscape
    sky={['#FAE3EE', '#FDEBCB']}
    land={['#EFB9D3', '#D884B6', '#AE2A7C', '#7C0757']}
    heaven={<Cloud x={130} y={104} size={0.8} />}
  >
    <Balloon x={258} y={116} size={0.85} fill={primary_purple} />
    <Balloon x={326} y={108} size={0.95} fill={primary_plumOpaque} />
    <Balloon x={292} y={92} size={1.2} fill={accent_orange} />
    <Balloon x={92} y={108} size={0.7} fill={primary_plum} />
    <Star x={40} y={98} size={0.8} fill={accent_orange} />
    <Star x={110} y={58} size={0.7} fill={primary_plumOpaque} />
    <Star x={176} y={102} size={0.9} fill={accent_orange} />
    <Star x={218} y={116} size={0.6} fill={primary_plum} />
    <Star x={254} y={56} size={0.7} fill={accent_orange} />
    <Star x={350} y={56} size={0.9} fill={primary_plumOpaque} />
  </Landscape>
)

/**
 * Holds the components, not rendered elements, so only the chosen picture gets rendered. A new
 * Occasion does not compile until it has an entry.
 */
export const headerImages: Record<Occasion, ComponentType> = {
  morning: Morning,
  afternoon: Afternoon,
  evening: Evening,
  birthday: Birthday,
}
