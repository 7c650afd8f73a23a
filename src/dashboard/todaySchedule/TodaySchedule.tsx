import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { Route } from '@/core/navigation/routes'
import { getCurrentDate } from '@/schedule/calendar/selectors'
import { UpdateSign } from '@/schedule/daily/components/UpdateSign'
import {
  getAmountOfCompletedEventsToday,
  getTodayScheduleEvents,
} from '@/schedule/events/todaySelectors'
import { sideDashboardPadding } from '@/ui/theme/spacing'
import { CardColumn } from '../home/components/CardColumn'
import { CountingTitle } from '../home/components/CountingTitle'
import { useOpenOnToday } from '../tabs/useOpenOnToday'
import { AppointmentsCard } from './AppointmentsCard'
import { MedicationsCard } from './MedicationsCard'
import { QuestionnaireCard } from './QuestionnaireCard'

/** Today's care plan at a glance. It is in the Schedule tab that anything is logged. */
export function TodaySchedule() {
  const { openSchedule } = useOpenOnToday()
  const { medications, appointments, projectsWithQuestionnaires } =
    useSelector(getTodayScheduleEvents)
  const {
    amountOfEvents,
    completedEvents,
    loggedMedications,
    loggedAppointments,
    completedQuestionnairesByProject,
  } = useSelector(getAmountOfCompletedEventsToday)
  const today = useSelector(getCurrentDate)
  const openToday = () => openSchedule(Route.DailySchedule)

  if (amountOfEvents === 0) return null
  return (
    <View>
      <CountingTitle
        label="app.dashboard.todaysSchedule.title_html"
        counts={{ completedEvents, amountOfEvents }}
        onPress={openToday}
      />
      <CardColumn>
        {medications.length > 0 && (
          <MedicationsCard
            medications={medications}
            loggedMedicationsAmount={loggedMedications}
            onPress={openToday}
          />
        )}
        {appointments.length > 0 && (
          <AppointmentsCard
            appointments={appointments}
            loggedAppointmentsAmount={loggedAppointments}
            onPress={openToday}
          />
        )}
        {projectsWithQuestionnaires.map(({ id, name, questionnaires }) => (
          <QuestionnaireCard
            key={`questionnaire-${id}`}
            projectName={name}
            questionnaires={questionnaires}
            completedQuestionnairesAmount={completedQuestionnairesByProject[id]}
          />
        ))}
      </CardColumn>
      <UpdateSign day={today} style={styles.updateSign} />
    </View>
  )
}

// In the gap above the title.
const styles = StyleSheet.create({
  updateSign: { bottom: '100%', left: sideDashboardPadding },
})
