import { createSelector } from '@reduxjs/toolkit'

import { getCurrentDate } from '../calendar/selectors'
import { filterScheduleEvents } from './dayFilter'
import { isAppointmentItem, isMedicationItem, isQuestionnaireItem } from './kinds'
import { sortScheduleEventsByTimestamp } from './order'
import { getScheduleEvents } from './selectors'
import type { QuestionnaireItem } from './types'

function byProject(questionnaires: QuestionnaireItem[]) {
  const projects = new Map<
    string,
    { id: string; name: string; questionnaires: QuestionnaireItem[] }
  >()
  for (const questionnaire of questionnaires) {
    const id = questionnaire.projectUuid ?? ''
    const project = projects.get(id) ?? {
      id,
      name: questionnaire.projectName ?? '',
      questionnaires: [],
    }
    project.questionnaires.push(questionnaire)
    projects.set(id, project)
  }
  return [...projects.values()]
}

export const getTodayScheduleEvents = createSelector(
  [getScheduleEvents, getCurrentDate],
  (events, today) => {
    const { filteredData, currentQuestionnaires } = filterScheduleEvents(events, today, new Date())
    const questionnaires = sortScheduleEventsByTimestamp([
      ...currentQuestionnaires,
      ...filteredData.filter(isQuestionnaireItem),
    ])
    return {
      medications: sortScheduleEventsByTimestamp(filteredData.filter(isMedicationItem)),
      appointments: sortScheduleEventsByTimestamp(filteredData.filter(isAppointmentItem)),
      questionnaires,
      projectsWithQuestionnaires: byProject(questionnaires),
    }
  },
)

const countLogged = (items: { isLogged: boolean }[]) =>
  items.filter(({ isLogged }) => isLogged).length
const countCompleted = (items: QuestionnaireItem[]) =>
  items.filter(({ isCompleted }) => isCompleted).length

export const getAmountOfCompletedEventsToday = createSelector([getTodayScheduleEvents], (today) => {
  const { medications, appointments, questionnaires, projectsWithQuestionnaires } = today
  const loggedMedications = countLogged(medications)
  const loggedAppointments = countLogged(appointments)
  const completedQuestionnaires = countCompleted(questionnaires)
  return {
    allMedications: medications.length,
    allAppointments: appointments.length,
    allQuestionnaires: questionnaires.length,
    amountOfEvents: medications.length + appointments.length + questionnaires.length,
    loggedMedications,
    loggedAppointments,
    completedQuestionnaires,
    completedEvents: loggedMedications + loggedAppointments + completedQuestionnaires,
    completedQuestionnairesByProject: Object.fromEntries(
      projectsWithQuestionnaires.map((project) => [
        project.id,
        countCompleted(project.questionnaires),
      ]),
    ),
  }
})
