import type { Option, Script } from '../script/types'

const [GREETING, APPOINTMENTS, SYMPTOMS, ACTIVITIES, REPORTS, TEMPERATURE, END] = [
  0, 1, 2, 3, 4, 5, 6,
]

/** The tour begins at what the user has just added. */
export const firstSteps = { medication: GREETING, appointment: APPOINTMENTS }

const options: Option[] = [
  { topicId: 0, label: 'app.chats.medicationFlow.addAppointmentFlow', leadsTo: APPOINTMENTS },
  { topicId: 1, label: 'app.chats.medicationFlow.logSymptom', leadsTo: SYMPTOMS },
  { topicId: 2, label: 'app.chats.medicationFlow.logActivities', leadsTo: ACTIVITIES },
  { topicId: 4, label: 'app.chats.medicationFlow.logTemperature', leadsTo: TEMPERATURE },
  { topicId: 3, label: 'app.chats.medicationFlow.reporting', leadsTo: REPORTS },
  { topicId: 5, label: 'app.chats.medicationFlow.notToday', leadsTo: END },
]

type Extra =
  | 'peopleHelped'
  | 'addButton'
  | 'trackTab'
  | 'reportsTab'
  | 'symptomsRow'
  | 'activitiesRow'
  | 'temperatureRow'

export const appLogsFlowScheme: Script<Extra> = {
  record: 'medication',
  steps: {
    [GREETING]: {
      says: [
        ['app.chats.medicationGreeting.title', { shows: 'peopleHelped' }],
        ['app.chats.medicationGreeting.continue'],
      ],
      options,
    },
    [APPOINTMENTS]: {
      says: [
        ['app.chats.medicationAddAppointment.title', 'app.chats.medicationAddAppointment.subtitle'],
        ['app.chats.medicationAddAppointment.description_html', { shows: 'addButton' }],
        ['app.chats.medicationAddAppointment.continue'],
      ],
      options,
    },
    [SYMPTOMS]: {
      says: [
        ['app.chats.medicationLogSymptom.title_html', 'app.chats.medicationLogSymptom.subtitle'],
        [
          'app.chats.medicationLogSymptom.description_html',
          { shows: 'trackTab' },
          { shows: 'symptomsRow' },
        ],
        ['app.chats.medicationLogSymptom.continue'],
      ],
      options,
    },
    [ACTIVITIES]: {
      says: [
        ['app.chats.medicationLogActivities.title', 'app.chats.medicationLogActivities.subtitle'],
        [
          'app.chats.medicationLogActivities.description_html',
          { shows: 'trackTab' },
          { shows: 'activitiesRow' },
        ],
        ['app.chats.medicationLogActivities.continue'],
      ],
      options,
    },
    [REPORTS]: {
      says: [
        ['app.chats.medicationReports.title', 'app.chats.medicationReports.subtitle'],
        ['app.chats.medicationReports.description_html', { shows: 'reportsTab' }],
        ['app.chats.medicationReports.continue'],
      ],
      options,
    },
    [TEMPERATURE]: {
      says: [
        ['app.chats.medicationTemperature.title', 'app.chats.medicationTemperature.subtitle'],
        [
          'app.chats.medicationTemperature.description_html',
          { shows: 'trackTab' },
          { shows: 'temperatureRow' },
        ],
        ['app.chats.medicationTemperature.continue'],
      ],
      options,
    },
    [END]: 'anythingElse',
  },
}
