import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { CardColumn } from '@/dashboard/home/components/CardColumn'
import { QuestionnaireCard } from '@/dashboard/todaySchedule/QuestionnaireCard'
import { BlockTitle } from '@/ui/text/BlockTitle'
import { appColors } from '@/ui/theme/colors'
import {
  getCurrentProjectCompletedQuestionnairesAmount,
  getCurrentProjectQuestionnaires,
} from '../selectors'

export function TodaysQuestionnaires() {
  const group = useSelector(getCurrentProjectQuestionnaires)
  const completedEvents = useSelector(getCurrentProjectCompletedQuestionnairesAmount)

  if (!group) return null
  return (
    <View>
      <BlockTitle
        externalBindingStyles={[styles.counts]}
        label="app.dashboard.todaysSchedule.title_html"
        options={{ completedEvents, amountOfEvents: group.questionnaires.length }}
      />
      <CardColumn>
        <QuestionnaireCard
          completedQuestionnairesAmount={completedEvents}
          projectName={group.name}
          questionnaires={group.questionnaires}
        />
      </CardColumn>
    </View>
  )
}

const styles = StyleSheet.create({ counts: { color: appColors.accent_green } })
