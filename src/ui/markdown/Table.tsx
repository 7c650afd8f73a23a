import type { MarkedToken, Tokens } from 'marked'
import { ScrollView, StyleSheet, View } from 'react-native'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import type { Drawing } from './drawing'
import { Flow } from './Flow'

type Props = { table: Tokens.Table; drawing: Drawing }

/** The words of the first row are bold, and each column has its own side. */
const styleCell = ({ header, align }: Tokens.TableCell, { styles, pressLink }: Drawing) => ({
  pressLink,
  styles: {
    ...styles,
    text: { ...(header ? styles.strong : styles.text), textAlign: align ?? undefined },
  },
})

/** A table in equal columns, which scrolls sideways when they don't fit. */
export const Table = ({ table, drawing }: Props) => (
  <ScrollView horizontal contentContainerStyle={styles.content}>
    <View style={styles.table}>
      {[table.header, ...table.rows].map((row, index) => (
        <View key={index} style={[styles.row, index === 0 && styles.header]}>
          {row.map((cell, column) => (
            <View key={column} style={styles.cell}>
              <Flow tokens={cell.tokens as MarkedToken[]} drawing={styleCell(cell, drawing)} />
            </View>
          ))}
        </View>
      ))}
    </View>
  </ScrollView>
)

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  table: { flex: 1, borderWidth: 1, borderColor: appColors.border_gray_1, borderRadius: rem(4) },
  row: { flexDirection: 'row' },
  header: { backgroundColor: appColors.background_purple_2 },
  cell: { flex: 1, minWidth: rem(100), padding: rem(8) },
})
