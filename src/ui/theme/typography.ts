import { PixelRatio } from 'react-native'
import type { TextStyle } from 'react-native'

import { textScale } from '@/platform/textScale'
import { appColors } from './colors'
import type { AppColor } from './colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from './fonts'
import type { FontFace } from './fonts'
import { rem } from './units'

export const textSize = (reference: number) => rem(reference) * textScale

/** The size of a box for words: a phone enlarges the words by itself, but not what is around them. */
export const textRoom = (reference: number) =>
  textSize(reference) * Math.min(PixelRatio.getFontScale(), MAX_FONT_SIZE_MULTIPLIER)

export const typographyFontSizes = {
  ultraSmall: textSize(11),
  extraSmall: textSize(13),
  small: textSize(15),
  regular: textSize(17),
  large: textSize(19),
  extraLarge: textSize(21),
  screenTitle: textSize(25),
}

export type FontSize = keyof typeof typographyFontSizes

const style = (face: FontFace, size: FontSize, lineHeight: number, color: AppColor): TextStyle => ({
  fontFamily: RoundSansFont[face],
  fontSize: typographyFontSizes[size],
  lineHeight: textSize(lineHeight),
  color: appColors[color],
})

/** The text styles of the app. */
export const typographyStyles = {
  screenTitle: style('semiBold', 'screenTitle', 30, 'primary_blue'),
  headerTitleStyle: {
    ...style('semiBold', 'extraLarge', 22, 'primary_blue'),
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  h1: style('semiBold', 'extraLarge', 26, 'primary_blue'),
  h2: style('semiBold', 'large', 24, 'primary_blue'),
  h3: style('semiBold', 'regular', 22, 'primary_blue'),
  description: style('regular', 'regular', 22, 'primary_blue'),
  descriptionItalic: style('regularItalic', 'regular', 22, 'primary_blue'),
  descriptionBold: style('bold', 'regular', 22, 'primary_blue'),
  descriptionSemiBold: style('semiBold', 'regular', 22, 'primary_blue'),
  descriptionDark: style('regular', 'regular', 22, 'primary_blue'),
  descriptionLight: style('regular', 'regular', 22, 'primary_blueOpaque'),
  smallDescription: style('regular', 'small', 20, 'primary_blue'),
  smallDescriptionItalic: style('regularItalic', 'small', 20, 'primary_blue'),
  smallDescriptionBold: style('bold', 'small', 20, 'primary_blue'),
  smallDescriptionSemiBold: style('semiBold', 'small', 20, 'primary_blue'),
  smallDescriptionSemiBoldItalic: style('semiBoldItalic', 'small', 20, 'primary_blue'),
  smallDescriptionDark: style('regular', 'small', 20, 'primary_blue'),
  extraSmallDescription: style('regular', 'extraSmall', 16, 'primary_blue'),
  extraSmallDescriptionBold: style('bold', 'extraSmall', 16, 'primary_blue'),
  extraSmallDescriptionSemiBold: style('semiBold', 'extraSmall', 16, 'primary_blue'),
  ultraSmallDescription: style('regular', 'ultraSmall', 16, 'primary_blue'),
  hyperlink: {
    ...style('regular', 'regular', 22, 'primary_blueOpaque'),
    textDecorationLine: 'underline',
  },
  smallHyperlink: {
    ...style('regular', 'small', 20, 'primary_blueOpaque'),
    textDecorationLine: 'underline',
  },
  hyperlinkBold: {
    ...style('semiBold', 'regular', 22, 'primary_blueOpaque'),
    textDecorationLine: 'underline',
  },
} satisfies Record<string, TextStyle>

export type Typography = keyof typeof typographyStyles
