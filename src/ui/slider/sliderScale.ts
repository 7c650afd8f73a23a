/** The values at the two ends of a slider, and the distance that its cursor covers between them. */
export type SliderScale = { minValue: number; maxValue: number; length: number }

/** How high above the lower end the cursor stands for a value. */
export const valueToOffset = (value: number, { minValue, maxValue, length }: SliderScale) =>
  ((value - minValue) / (maxValue - minValue)) * length

/** The whole value at a height; halves go up. */
export const offsetToValue = (offset: number, { minValue, maxValue, length }: SliderScale) =>
  // Adding 0 makes a plain zero of a negative one.
  Math.round((offset / length) * (maxValue - minValue) + minValue) + 0
