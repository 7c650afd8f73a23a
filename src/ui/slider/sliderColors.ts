type Channels = [red: number, green: number, blue: number]

const RGB = /^rgb\((\d+),(\d+),(\d+)\)$/

/** Reads a colour written as "rgb(1,2,3)"; any other text is black. */
export function parseColor(text: string): Channels {
  const [, red = 0, green = 0, blue = 0] = RGB.exec(text) ?? []
  return [Number(red), Number(green), Number(blue)]
}

export const getColorName = (channels: Channels) => `rgb(${channels.map(Math.round).join(', ')})`

/** The colour of a slider's line at a position between its lower end, 0, and its upper end, 1. */
export function blendColors(stops: readonly string[], position: number) {
  const place = position * (stops.length - 1)
  const below = Math.min(Math.max(Math.floor(place), 0), stops.length - 2)
  const share = place - below
  const lower = parseColor(stops[below])
  const upper = parseColor(stops[below + 1])
  const blend = (channel: 0 | 1 | 2) => lower[channel] * (1 - share) + upper[channel] * share
  return getColorName([blend(0), blend(1), blend(2)])
}
