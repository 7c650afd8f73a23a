import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { textRoom } from '@/ui/theme/typography'
import { DeleteLogButton } from '../../log/components/DeleteLogButton'
import { ListBand } from '../../log/components/ListPage'
import { formatLogTime } from '../../log/logDates'
import type { LogEntry } from '../../log/types'

export type RowProps = { log: LogEntry; onDelete: () => void }

type Props = PropsWithChildren<RowProps & { testID?: string }>

/** A row of a day's list: the time of the log, and beside it what was measured. */
export const ReadingRow = ({ log, onDelete, testID, children }: Props) => (
  <ListBand testID={testID}>
    <LocalisedText
      verbatim={formatLogTime(log.date)}
      style={styles.time}
      typography="description"
    />
    <View style={styles.reading}>{children}</View>
    <DeleteLogButton log={formatLogTime(log.date)} onPress={onDelete} />
  </ListBand>
)

const styles = StyleSheet.create({
  time: { minWidth: textRoom(56) },
  reading: { flex: 1, paddingVertical: Spacing.xs },
})
