import { StyleSheet } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { DeleteLogButton } from '../../log/components/DeleteLogButton'
import { ListBand } from '../../log/components/ListPage'
import { formatLogTime } from '../../log/logDates'
import type { LogEntry } from '../../log/types'
import { feelingColor, feelingText } from '../feelingScale'

type Props = { log: LogEntry; index: number; onDelete: (log: LogEntry) => void }

export const FeelingItem = ({ log, index, onDelete }: Props) => (
  <ListBand>
    <LocalisedText verbatim={formatLogTime(log.date)} typography="description" />
    <LocalisedText
      verbatim={feelingText(log)}
      color={feelingColor(log)}
      style={styles.feeling}
      typography="descriptionSemiBold"
    />
    <DeleteLogButton
      log={formatLogTime(log.date)}
      onPress={() => onDelete(log)}
      testID={`deleteLoggedFeeling${index}`}
    />
  </ListBand>
)

const styles = StyleSheet.create({ feeling: { flex: 1 } })
