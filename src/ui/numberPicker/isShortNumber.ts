/**
 * Up to three digits and one decimal, or nothing yet. The owner of a `NumberPicker` refuses what is
 * longer, and leaves it as it was typed: cut to this length, "1004" would pass for 100.
 */
export const isShortNumber = (value: number | string) => /^(\d{1,3}(\.\d?)?)?$/.test(String(value))
