import type { AppColor } from '@/ui/theme/colors'

/** From the lower end to the upper; the two may be equal. */
export type Range = readonly [number, number]

/** `time` is a place on the time axis: see `timeOnAxis`. */
export type Point = { time: number; value: number }
export type Dot = Point & { color: AppColor }
/** An upright line between two values, with a dot at each end. */
export type Bar = { time: number; values: Range; color: AppColor }

/** Every tick has a grid line, also one whose label is empty. */
export type Tick = { value: number; label: string }

export type TimeAxis = { range: Range; isZoomable: boolean }

type ValueAxis = {
  range: Range
  ticks: Tick[]
  /** A value as the user reads it. */
  write: (value: number) => string
  /** The room between the ends of the range and the edges of the plot. */
  margin: number
  /** What is normal: it stays white, and the rest of the plot is tinted red. */
  band?: Range
}

/** All that a chart shows, in times and values; the frame turns it into places. */
export type Chart = {
  /** Of the plot, without the labels under it. */
  height: number
  timeAxis: TimeAxis
  valueAxis: ValueAxis
  /** Oldest first. */
  line?: Point[]
  dots?: Dot[]
  bars?: Bar[]
}
