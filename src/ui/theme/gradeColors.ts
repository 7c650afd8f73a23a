import { appColors } from './colors'

const { secondary_blue, secondary_green_1, secondary_orange, secondary_pink, secondary_red } =
  appColors

/** The fill of a chosen symptom grade, from none to very severe. */
export const symptomGrade = {
  0: secondary_blue,
  1: secondary_green_1,
  2: secondary_orange,
  3: secondary_pink,
  4: secondary_red,
}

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

/** Behind the grades of a chart that are dangerous. */
export const dangerousGradeTint = '#E049491A'
