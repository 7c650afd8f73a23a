import { memo, useRef } from 'react'
import type { ReactNode, RefObject } from 'react'
import { Text } from 'react-native'
import type { StyleProp, TextProps, TextStyle } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { fillPlaceholders } from '@/i18n/placeholders'
import type { TextOptions, TranslationKey } from '@/i18n/types'
import { useLocale } from '@/i18n/useLocale'
import { ErrorBoundary } from '../errors/ErrorBoundary'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '../theme/fonts'
import type { FontFace } from '../theme/fonts'
import { typographyFontSizes, typographyStyles } from '../theme/typography'
import type { FontSize, Typography } from '../theme/typography'
import { Apology } from './Apology'
import type { MarkupNode } from './markup'
import { parseMarkup } from './markup'
import { useAsHeading } from './MeetHeading'

type Source =
  | { translationKey: TranslationKey; verbatim?: undefined }
  /** A text of the user or of the backend, drawn as it is. */
  | { verbatim: string | number | null | undefined; translationKey?: undefined }

type Look = {
  typography?: Typography
  /** Without a typography: the size and the face of the text. */
  size?: FontSize
  font?: FontFace
  color?: AppColor
  upperCase?: boolean
}

type Placing = Pick<
  TextStyle,
  'marginBottom' | 'marginTop' | 'marginVertical' | 'marginHorizontal' | 'paddingTop' | 'textAlign'
>

export type LocalisedTextProps = Source &
  Look &
  Placing &
  Omit<TextProps, 'children'> & {
    ref?: RefObject<Text | null>
    /** The values of the text's placeholders. */
    options?: TextOptions
    /** The styles of the tags "style1", "style2" and so on. */
    externalBindingStyles?: StyleProp<TextStyle>[]
  }

const tagStyles: Record<string, StyleProp<TextStyle>> = {
  b: { fontFamily: RoundSansFont.semiBold },
  u: { textDecorationLine: 'underline' },
  ri: { fontFamily: RoundSansFont.regularItalic },
  green: { color: appColors.primary_purple },
  danger: { color: appColors.accent_redAlert },
}

function styleOf({ typography, size = 'regular', font = 'regular', color = 'primary_blue' }: Look) {
  const shape: TextStyle = typography
    ? typographyStyles[typography]
    : { fontSize: typographyFontSizes[size], fontFamily: RoundSansFont[font] }
  return { ...shape, color: appColors[color] }
}

/** The nodes of a markup text; values of placeholders are text and never open a tag. */
function drawMarkup(
  nodes: MarkupNode[],
  styles: Record<string, StyleProp<TextStyle>>,
  options?: TextOptions,
): ReactNode[] {
  return nodes.map((node, index) =>
    typeof node === 'string' ? (
      fillPlaceholders(node, options)
    ) : (
      <Text key={index} style={styles[node.tag]}>
        {drawMarkup(node.children, styles, options)}
      </Text>
    ),
  )
}

function drawText(
  key: TranslationKey,
  options: TextOptions | undefined,
  bindings: StyleProp<TextStyle>[],
) {
  if (!key.endsWith('_html')) return I18n.t(key, options)
  const external = Object.fromEntries(bindings.map((style, index) => [`style${index + 1}`, style]))
  const styles = { ...tagStyles, ...external }
  return drawMarkup(parseMarkup(I18n.template(key, options), Object.keys(styles)), styles, options)
}

function HeadingText(props: TextProps) {
  const text = useRef<Text>(null)
  useAsHeading(text)
  return <Text {...props} ref={text} />
}

function TextInItsLook({
  translationKey,
  verbatim,
  options,
  externalBindingStyles = [],
  typography,
  size,
  font,
  color,
  upperCase,
  marginBottom,
  marginTop,
  marginVertical,
  marginHorizontal,
  paddingTop,
  textAlign,
  style,
  ...textProps
}: LocalisedTextProps) {
  useLocale()
  const placing = {
    marginBottom,
    marginTop,
    marginVertical,
    marginHorizontal,
    paddingTop,
    textAlign,
  }
  const content = translationKey
    ? drawText(translationKey, options, externalBindingStyles)
    : verbatim
  const InItsRole = textProps.role === 'heading' ? HeadingText : Text
  return (
    <InItsRole
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      {...textProps}
      style={[styleOf({ typography, size, font, color }), placing, style]}
    >
      {upperCase && typeof content === 'string' ? content.toUpperCase() : content}
    </InItsRole>
  )
}

/** The one text of the app: a translated text in one of its styles. */
export const LocalisedText = memo((props: LocalisedTextProps) => (
  <ErrorBoundary fallback={() => <Apology />}>
    <TextInItsLook {...props} />
  </ErrorBoundary>
))
LocalisedText.displayName = 'LocalisedText'
