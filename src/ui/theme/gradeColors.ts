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
