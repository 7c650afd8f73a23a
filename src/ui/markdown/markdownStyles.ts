import type { TextStyle } from 'react-native'

import { appColors } from '../theme/colors'
import { RoundSansFont } from '../theme/fonts'
import { textSize, typographyStyles } from '../theme/typography'

const heading = (size: number): TextStyle => ({
  fontSize: textSize(size),
  lineHeight: textSize(1.25 * size),
})

/** The look of a markdown text by its elements; every text inherits from "body". */
export const markdownStyles = {
  body: typographyStyles.description,
  text: typographyStyles.description,
  strong: typographyStyles.descriptionSemiBold,
  heading: { fontFamily: RoundSansFont.regular },
  heading1: {
    ...heading(24),
    color: appColors.primary_blue,
    backgroundColor: appColors.background_white,
  },
  heading2: heading(24),
  heading3: heading(18),
  heading4: heading(16),
  heading5: heading(13),
  heading6: heading(11),
  bullet_list_icon: {
    fontSize: textSize(33),
    lineHeight: textSize(33),
    color: appColors.primary_blue,
  },
  link: { textDecorationLine: 'underline' },
  blockquote: { backgroundColor: appColors.background_purple_3 },
} satisfies Record<string, TextStyle>

export type MarkdownStyles = Record<keyof typeof markdownStyles, TextStyle>
