import { appColors } from './colors'

const { secondary_red, secondary_green_1 } = appColors

/** The fill of the chosen face, from very dissatisfied to very satisfied. */
export const satisfactionGrade = {
  1: secondary_red,
  2: secondary_red,
  3: secondary_red,
  4: secondary_green_1,
  5: secondary_green_1,
}

/** The line of a slider from its lower end to its upper end, from "struggling" to "in control". */
export const feelingSliderColorMap = [
  'rgb(254,88,19)',
  'rgb(254,145,19)',
  'rgb(254,198,19)',
  'rgb(237,201,40)',
  'rgb(184,210,105)',
  'rgb(138,218,162)',
] as const
