import { decode } from 'html-entities'
import type { MarkedToken } from 'marked'
import { Text } from 'react-native'
import type { TextStyle } from 'react-native'

import { pressableText } from '@/platform/pressableText'
import { RoundSansFont } from '../theme/fonts'
import type { Drawing } from './drawing'

// Blanks around the end of a line only shape the source.
const INDENTS = /[ \t]*\n[ \t]*/g

type Props = {
  tokens: MarkedToken[]
  drawing: Drawing
  /** A size that bold words keep, as in a heading. */
  size?: Pick<TextStyle, 'fontSize' | 'lineHeight'>
  isBold?: boolean
  isItalic?: boolean
}

/** The words of one text with their emphasis and links. */
export const Words = ({ tokens, ...look }: Props) =>
  tokens.map((token, index) => <Word key={index} token={token} {...look} />)

function Word({ token, ...look }: Omit<Props, 'tokens'> & { token: MarkedToken }) {
  const { drawing, size, isBold, isItalic } = look
  const inner = (more?: Partial<Props>) =>
    'tokens' in token && <Words {...look} {...more} tokens={token.tokens as MarkedToken[]} />

  switch (token.type) {
    case 'strong': {
      const slant = isItalic && { fontFamily: RoundSansFont.semiBoldItalic }
      return <Text style={[drawing.styles.strong, size, slant]}>{inner({ isBold: true })}</Text>
    }
    case 'em': {
      const fontFamily = RoundSansFont[isBold ? 'semiBoldItalic' : 'regularItalic']
      return <Text style={{ fontFamily }}>{inner({ isItalic: true })}</Text>
    }
    case 'del':
      return <Text style={{ textDecorationLine: 'line-through' }}>{inner()}</Text>
    case 'link':
      return (
        <Text {...pressableText(() => drawing.pressLink(token.href))} style={drawing.styles.link}>
          {inner()}
        </Text>
      )
    case 'br':
      return '\n'
    case 'checkbox':
      return null
    case 'text':
      return token.tokens ? inner() : decode(token.text.replace(INDENTS, '\n'))
    case 'escape':
    case 'code':
    case 'codespan':
      return token.text
    default:
      return token.raw
  }
}
