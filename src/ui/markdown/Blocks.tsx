import type { MarkedToken, Token, Tokens } from 'marked'
import { StyleSheet, Text, View } from 'react-native'

import { appColors } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER } from '../theme/fonts'
import { rem, vrem } from '../theme/units'
import type { Drawing } from './drawing'
import { Flow } from './Flow'
import { Table } from './Table'

type Props = { tokens: Token[]; drawing: Drawing }

/** Paragraphs, headings, lists and what else stands one below the other. */
export const Blocks = ({ tokens, drawing }: Props) => (
  <View style={styles.blocks}>
    {(tokens as MarkedToken[]).map((token, index) => (
      <Block key={index} token={token} drawing={drawing} />
    ))}
  </View>
)

function Block({ token, drawing }: { token: MarkedToken; drawing: Drawing }) {
  switch (token.type) {
    case 'space':
    case 'def':
    case 'checkbox':
      return null
    case 'paragraph':
      return <Flow tokens={token.tokens as MarkedToken[]} drawing={drawing} />
    case 'heading': {
      const heading = drawing.styles[`heading${token.depth as 1 | 2 | 3 | 4 | 5 | 6}`]
      return (
        <Flow
          tokens={token.tokens as MarkedToken[]}
          drawing={drawing}
          heading={heading}
          role="heading"
        />
      )
    }
    case 'list':
      return token.items.map((item, index) => (
        <Item key={index} list={token} index={index} item={item} drawing={drawing} />
      ))
    case 'blockquote':
      return (
        <View style={[styles.quote, drawing.styles.blockquote]}>
          <Blocks tokens={token.tokens} drawing={drawing} />
        </View>
      )
    case 'table':
      return <Table table={token} drawing={drawing} />
    case 'hr':
      return <View style={styles.rule} />
    default:
      return <Flow tokens={[token]} drawing={drawing} />
  }
}

/** A box to tick is drawn in place of the bullet. */
function markerOf(list: Tokens.List, index: number) {
  const { task, checked } = list.items[index]
  if (task) return checked ? '☑' : '☐'
  return list.ordered ? `${Number(list.start) + index}.` : undefined
}

type ItemProps = { list: Tokens.List; index: number; item: Tokens.ListItem; drawing: Drawing }

function Item({ list, index, item, drawing }: ItemProps) {
  const { body, text, bullet_list_icon } = drawing.styles
  const marker = markerOf(list, index)
  return (
    <View style={styles.item}>
      <Text
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        style={marker ? [body, text] : [bullet_list_icon, styles.bullet]}
      >
        {marker ?? '•'}
      </Text>
      <View style={styles.itemText}>
        <Blocks tokens={item.tokens} drawing={drawing} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  blocks: { gap: vrem(12) },
  quote: { padding: rem(15), borderRadius: rem(8) },
  rule: { height: 1, backgroundColor: appColors.border_gray_1 },
  item: { flexDirection: 'row', gap: rem(10) },
  // A large bullet stands higher than its line: it is drawn at the height of the first words.
  bullet: { marginTop: -rem(6) },
  itemText: { flex: 1 },
})
