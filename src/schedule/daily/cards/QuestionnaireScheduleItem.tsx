import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { Route } from '@/core/navigation/routes'
import type { CalendarDate } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import { openQuestionnaire } from '@/questionnaires/actions'
import { questionnaireName } from '@/questionnaires/questionnaireName'
import { getAllQuestionnairesAnswers } from '@/questionnaires/selectors'
import type { WithQuestionnaire } from '@/questionnaires/types'
import { cardFrame } from '@/ui/cards/cardFrame'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { generateProgress } from '../../events/progress'
import type { QuestionnaireItem } from '../../events/types'
import { CardBody } from './CardBody'
import { CardHeader } from './CardHeader'
import { questionnaireStanding } from './questionnaireStanding'
import { StateMark } from './StateMark'

type Props = {
  item: QuestionnaireItem
  /** What the header reads: when it was completed, when it opens, or the present time. */
  time: string
  selectedDate: CalendarDate
  isNextDaySelected: boolean
}

function nameOf({ questionnaireType, questionnaireTypeId }: QuestionnaireItem) {
  const key = `app.mycare.formattedScheduleItemName.${questionnaireType.toUpperCase()}`
  return !questionnaireTypeId && I18n.isKey(key)
    ? { translationKey: key }
    : { verbatim: questionnaireName(questionnaireType) }
}

function progressOf(
  item: QuestionnaireItem,
  time: string,
  answers?: object,
): LocalisedTextProps | undefined {
  const isCustom = !!item.questionnaireTypeId
  if (item.isCompleted) {
    return isCustom
      ? undefined
      : { translationKey: 'app.mycare.bn20ScheduleItem.time', options: { time } }
  }
  if (isCustom) {
    const value = Math.trunc(Number(item.percentComplete ?? 0))
    return { translationKey: 'app.questionnaire.custom.percentComplete', options: { value } }
  }
  const progress = generateProgress(answers, item.questionnaireType) ?? 0
  return { translationKey: 'app.mycare.bn20ScheduleItem.progress', options: { progress } }
}

export const QuestionnaireScheduleItem = memo(function QuestionnaireScheduleItem(props: Props) {
  const { item, time, selectedDate, isNextDaySelected } = props
  const { isCompleted, questionnaireType, projectName } = item
  const { isActive, warning, count } = questionnaireStanding(item, selectedDate, new Date())
  const isOpen = isActive && !isCompleted
  const answers = useSelector(
    (state: WithQuestionnaire) => getAllQuestionnairesAnswers(state)[item.questionnaireEventId],
  )
  const dispatch = useDispatch()

  return (
    <View style={[cardFrame.card, !isActive && styles.over]}>
      {isActive && (
        <CardHeader
          mark={<StateMark isPulsing state={isCompleted ? 'taken' : 'logged'} />}
          stateText={progressOf(item, time, answers)}
          time={time}
        />
      )}
      <CardBody
        disabled={!isOpen || isNextDaySelected}
        hasArrow={isOpen}
        onPress={() => dispatch(openQuestionnaire({ item, from: Route.DailySchedule }))}
        testID={`scheduledQue-${questionnaireType}-status_${isCompleted}`}
        type="questionnaire"
      >
        <LocalisedText {...nameOf(item)} typography="descriptionSemiBold" />
        <LocalisedText
          translationKey="app.mycare.bn20ScheduleItem.label"
          options={{ project: projectName ?? '' }}
          typography="smallDescription"
        />
        {warning && (
          <LocalisedText
            translationKey={`app.mycare.bn20ScheduleItem.${warning}`}
            options={{ count }}
            typography="smallDescriptionSemiBold"
            color="accent_redAlert"
            marginTop={rem(4)}
          />
        )}
      </CardBody>
    </View>
  )
})

const styles = StyleSheet.create({ over: { backgroundColor: appColors.background_plum_1 } })
