/** The faces of the app's texts by their weights. */
export const RoundSansFont = {
  regular: 'RoundSans-Regular',
  regularItalic: 'RoundSans-RegularItalic',
  book: 'RoundSans-Book',
  bookItalic: 'RoundSans-BookItalic',
  medium: 'RoundSans-Medium',
  mediumItalic: 'RoundSans-MediumItalic',
  semiBold: 'RoundSans-Bold',
  semiBoldItalic: 'RoundSans-BoldItalic',
  bold: 'RoundSans-ExtraBold',
  boldItalic: 'RoundSans-ExtraBoldItalic',
} as const

export type FontFace = keyof typeof RoundSansFont

/** The most by which the phone's text size may enlarge a text. */
export const MAX_FONT_SIZE_MULTIPLIER = 1.5
