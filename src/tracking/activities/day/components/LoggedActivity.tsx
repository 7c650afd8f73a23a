import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { DeleteLogButton } from '../../../log/components/DeleteLogButton'
import { ListBand } from '../../../log/components/ListPage'
import { formatLogTime } from '../../../log/logDates'
import type { LogEntry } from '../../../log/types'

type Props = { log: LogEntry; onDelete: (log: LogEntry) => void }

export function LoggedActivity({ log, onDelete }: Props) {
  const time = formatLogTime(log.date)
  const { durationMins, notes } = log.data ?? {}
  const minutes = Number(durationMins)
  return (
    <ListBand testID={`${log.logTypeName}-${durationMins}`}>
      <LocalisedText verbatim={time} typography="description" />
      <View style={styles.what}>
        <View style={styles.line}>
          <LocalisedText
            verbatim={log.logTypeName}
            style={styles.name}
            typography="descriptionSemiBold"
          />
          {!!minutes && (
            <LocalisedText
              translationKey="app.logs.activitiesLogsList.itemDuration"
              color="primary_purple"
              options={{ count: minutes }}
              typography="description"
            />
          )}
        </View>
        {!!notes && <LocalisedText verbatim={notes} typography="smallDescription" />}
      </View>
      <DeleteLogButton log={`${log.logTypeName}, ${time}`} onPress={() => onDelete(log)} />
    </ListBand>
  )
}

const styles = StyleSheet.create({
  what: { flex: 1, paddingVertical: 4 },
  // Beside a long name, or in large type, the minutes go below.
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  name: { flexShrink: 1 },
})
