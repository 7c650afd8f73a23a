import { StyleSheet, View } from 'react-native'

import { formatTime } from '@/core/time/dates'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { DeleteLogButton } from '../../../log/components/DeleteLogButton'
import { GradeFace } from '../../../log/components/GradeFace'
import { ListBand } from '../../../log/components/ListPage'
import type { RowProps } from '../../components/ReadingRow'
import { findMood } from '../moods'
import { calculateSleepTime } from '../night'

export function SleepRow({ log, onDelete }: RowProps) {
  const { bedTime = '', wakeupTime = '', wakeupFeeling } = log.data
  const hours = `${formatTime(bedTime)} - ${formatTime(wakeupTime)}`
  return (
    <ListBand>
      <GradeFace grade={findMood(wakeupFeeling)?.grade} size={rem(32)} />
      <View style={styles.night}>
        <LocalisedText
          verbatim={calculateSleepTime([log])}
          color="primary_plum"
          typography="descriptionSemiBold"
        />
        <LocalisedText verbatim={hours} style={styles.hours} typography="description" />
      </View>
      <DeleteLogButton log={hours} onPress={onDelete} />
    </ListBand>
  )
}

const styles = StyleSheet.create({
  night: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacing.s,
  },
  hours: { opacity: 0.5 },
})
