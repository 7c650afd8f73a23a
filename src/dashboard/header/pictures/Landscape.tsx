/*
 * Draws the valley that the header pictures share, and the small figures to set in it. The layers
 * are painted in the order of the code, from the sky to the ground and then the children, and each
 * covers what lies behind it. Each figure is drawn around its own origin, and a Place says where
 * in the view box it goes and how large it is.
 */
import { useId } from 'react'
import type { PropsWithChildren, ReactNode } from 'react'
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'

type Props = PropsWithChildren<{
  /**
   * The second colour is reached at 0.58 of the height, about y 157 of 270, and stays the same
   * from there down.
   */
  sky: [top: string, horizon: string]
  /** From the mountains to the ground under the greeting. */
  land: [string, string, string, string]
  /** What stands in the sky, behind the mountains. */
  heaven: ReactNode
}>

/**
 * One valley, 375 by 270, in the light of any hour. Its sky is pale under the dark title, and its
 * ground dark under the white greeting; a lower frame cuts off sky only.
 */
export function Landscape({
  sky,
  land: [mountains, hills, slope, ground],
  heaven,
  children,
}: Props) {
  // An id of its own for each instance keeps the fill from pointing at the gradient of another
  // landscape on the same page.
  const skyId = useId()
  // With slice the drawing is scaled until it fills the frame, and YMax holds its bottom edge: a
  // frame of 375 by 200 loses the top 70. A frame that is taller in proportion loses an equal
  // strip at both sides instead.
  return (
    <Svg
      aria-hidden
      height="100%"
      preserveAspectRatio="xMidYMax slice"
      viewBox="0 0 375 270"
      width="100%"
    >
      <Defs>
        <LinearGradient id={skyId} x1={0} x2={0} y1={0} y2={1}>
          <Stop offset={0} stopColor={sky[0]} />
          <Stop offset={0.58} stopColor={sky[1]} />
        </LinearGradient>
      </Defs>
      <Rect width={375} height={270} fill={`url(#${skyId})`} />
      {heaven}
      <Path
        d="M0 138C22 126 40 108 60 110S96 138 122 136S158 120 180 126S232 156 268 152S340 122 375 128V270H0Z"
        fill={mountains}
      />
      <Path d="M0 166C40 146 84 146 130 158S214 174 262 166S344 150 375 156V270H0Z" fill={hills} />
      <Tree x={44} y={184} size={1} fill={slope} />
      <Tree x={66} y={183} size={0.7} fill={slope} />
      <Path d="M0 182C60 172 120 178 180 186S310 184 375 172V270H0Z" fill={slope} />
      <Tree x={318} y={202} size={0.9} fill={ground} />
      <Tree x={344} y={201} size={1.35} fill={ground} />
      <Path d="M0 206C70 192 140 204 210 206S320 196 375 200V270H0Z" fill={ground} />
      {children}
    </Svg>
  )
}

type Place = { x: number; y: number; size: number }
/**
 * SVG applies the last of these first: the shape is scaled around its origin and then moved, so
 * size does not alter x and y.
 */
const at = ({ x, y, size }: Place) => `translate(${x} ${y}) scale(${size})`

/**
 * The origin is near the foot of the trunk. A tree is painted just before the layer it grows from,
 * which covers the foot and so roots it.
 */
const Tree = ({ fill, ...place }: Place & { fill: string }) => (
  <Path
    d="M0-42C8-34 12-24 12-17C12-11 7-7 1.3-6.5V2H-1.3V-6.5C-7-7-12-11-12-17C-12-24-8-34 0-42Z"
    fill={fill}
    transform={at(place)}
  />
)

export const Cloud = (place: Place) => (
  <Path
    d="M-28 0A8 8 0 0 1-24-15A14 14 0 0 1 2-20A10 10 0 0 1 18-13A7 7 0 0 1 24 0Z"
    fill={appColors.primary_white}
    opacity={0.8}
    transform={at(place)}
  />
)

/**
 * The circles overlap, so the light is stronger within a radius of 42 than from there out to 58.
 */
export const Glow = ({ fill, ...place }: Place & { fill: string }) => (
  <G fill={fill} transform={at(place)}>
    <Circle r={58} opacity={0.16} />
    <Circle r={42} opacity={0.26} />
  </G>
)

/**
 * Glow and disc get the same place, so they stay centred on each other at any size.
 */
export const Sun = ({ fill, ...place }: Place & { fill: string }) => (
  <>
    <Glow fill={fill} {...place} />
    <Circle r={28} fill={fill} transform={at(place)} />
  </>
)

/**
 * An SVG path is filled with black by default, so without fill="none" the arcs of the wings would
 * become solid shapes.
 */
export const Bird = (place: Place) => (
  <Path
    d="M-8 0Q-3-4 0 2Q3-4 8 0"
    fill="none"
    stroke={appColors.primary_purple}
    strokeLinecap="round"
    strokeWidth={1.4}
    transform={at(place)}
  />
)

export const Star = ({ fill = appColors.primary_white, ...place }: Place & { fill?: string }) => (
  <Path d="M0-6Q1-1 6 0Q1 1 0 6Q-1 1-6 0Q-1-1 0-6Z" fill={fill} transform={at(place)} />
)

/**
 * The string is painted first: it starts at y 21, and the knot, which reaches down to 24, hides
 * its upper end.
 */
export const Balloon = ({ fill, ...place }: Place & { fill: string }) => (
  <G transform={at(place)}>
    <Path d="M0 21C-5 32 5 42-1 58" fill="none" stroke={appColors.primary_white} strokeWidth={1} />
    <Path d="M0-20C21-20 21 10 1 20L3 24H-3L-1 20C-21 10-21-20 0-20Z" fill={fill} />
    <Ellipse cx={-6} cy={-8} rx={3} ry={5} fill={appColors.primary_white} opacity={0.45} />
  </G>
)
