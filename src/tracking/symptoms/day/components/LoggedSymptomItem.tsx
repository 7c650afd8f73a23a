import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { CardChevron } from '@/ui/cards/CardChevron'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { textRoom } from '@/ui/theme/typography'
import { rem, vrem } from '@/ui/theme/units'
import { band } from '../../../log/components/ListPage'
import { formatLogTime } from '../../../log/logDates'
import type { LogEntry } from '../../../log/types'
import { getTextColorByValueOnSymptom } from '../../grades/grades'

type Props = { symptom: LogEntry; onPress: (symptom: LogEntry) => void }

export const LoggedSymptomItem = ({ symptom, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={() => onPress(symptom)} style={styles.item}>
    <View style={styles.row}>
      <LocalisedText
        verbatim={formatLogTime(symptom.date)}
        style={styles.time}
        typography="description"
      />
      <View style={styles.what}>
        <LocalisedText
          verbatim={symptom.logTypeName}
          style={styles.name}
          typography="description"
        />
        {symptom.data.grade !== undefined && (
          <LocalisedText
            translationKey="app.logs.symptomItem.gradeText"
            color={getTextColorByValueOnSymptom(symptom)}
            options={{ value: symptom.data.grade }}
            typography="descriptionSemiBold"
          />
        )}
      </View>
      <CardChevron />
    </View>
    {!!symptom.data.notes && (
      <LocalisedText
        verbatim={symptom.data.notes}
        color="primary_blueOpaque"
        typography="smallDescription"
      />
    )}
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  item: {
    ...band,
    justifyContent: 'center',
    gap: Spacing.xs,
    minHeight: Math.max(vrem(60), 44),
    paddingVertical: Spacing.s,
    paddingLeft: Spacing.xl,
    paddingRight: Spacing.m,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  time: { minWidth: rem(80) },
  // In large type the grade goes below.
  what: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.s,
    paddingRight: Spacing.xs,
  },
  name: { flexGrow: 1, flexBasis: textRoom(110) },
})
