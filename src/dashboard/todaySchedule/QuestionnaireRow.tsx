import { StyleSheet, View } from 'react-native'

import type { CalendarDate } from '@/core/time/dates'
import { questionnaireName } from '@/questionnaires/questionnaireName'
import { questionnaireStanding } from '@/schedule/daily/cards/questionnaireStanding'
import { generateProgress } from '@/schedule/events/progress'
import type { QuestionnaireItem } from '@/schedule/events/types'
import { AccordionRow } from '@/ui/cards/AccordionRow'
import { DoneMark, NotDoneMark } from '@/ui/cards/DoneMark'
import { ProgressRing, RING_SIZE } from '@/ui/cards/ProgressRing'
import { LocalisedText } from '@/ui/text/LocalisedText'

const texts = 'app.dashboard.todaysSchedule.questionnaires.event'

function Mark({ item }: { item: QuestionnaireItem }) {
  if (item.isCompleted) return <DoneMark testID="completedIcon" />
  if (!item.questionnaireTypeId) return <NotDoneMark />
  return <ProgressRing percent={Number(item.percentComplete) || 0} />
}

type Props = { item: QuestionnaireItem; answers?: object; today: CalendarDate; onPress: () => void }

export function QuestionnaireRow({ item, answers, today, onPress }: Props) {
  const { isCompleted, questionnaireType, questionnaireTypeId, day } = item
  const { warning, count } = questionnaireStanding(item, today, today)
  const progress =
    !isCompleted && !questionnaireTypeId && generateProgress(answers, questionnaireType, true)

  return (
    <AccordionRow
      lead={
        <View style={styles.lead}>
          <Mark item={item} />
        </View>
      }
      mark={progress && <LocalisedText verbatim={progress} typography="smallDescription" />}
      disabled={isCompleted}
      onPress={onPress}
    >
      <LocalisedText
        translationKey={`${texts}.title_html`}
        options={{ name: questionnaireName(questionnaireType), days: (Number(day) || 0) + 1 }}
        typography="smallDescription"
      />
      {(warning === 'dueToday' || warning === 'overdue') && (
        <LocalisedText
          translationKey={`${texts}.${warning}_html`}
          options={{ count }}
          typography="smallDescription"
        />
      )}
    </AccordionRow>
  )
}

const styles = StyleSheet.create({ lead: { width: RING_SIZE, alignItems: 'center' } })
