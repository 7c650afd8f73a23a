import type { LoginState } from '@/accounts/authentication/types'
import { aCancerType } from '@/accounts/profile/cancerTypes/requests'
import type { CancerTypesState } from '@/accounts/profile/cancerTypes/types'
import type { CompleteProfileState } from '@/accounts/profile/types'
import { aProject, availableCourses } from '@/accounts/user/readers'
import type { UserFlag, UserState } from '@/accounts/user/types'
import type { GroupedMessage, NewReleaseMessage } from '@/chatbot/newReleases/types'
import { aMessage } from '@/chatbot/requests'
import type { SavedState } from '@/chatbot/saved/types'
import type { ChatBotState, OfferedFlow } from '@/chatbot/types'
import { anArticle } from '@/content/articles/readers'
import type { ArticlesState } from '@/content/articles/types'
import type { CoursesState, CourseStep, CourseWithProgress } from '@/content/courses/types'
import { aPage } from '@/content/pages/readers'
import {
  asGiven,
  boolean,
  both,
  date,
  fieldsOf,
  id,
  listOf,
  mapOf,
  number,
  oneOf,
  or,
  orEmpty,
  record,
  text,
  word,
} from '@/core/reading/readers'
import { aSurvey } from '@/core/surveys/requests'
import type { PosthogState } from '@/core/surveys/types'
import type { VersionState } from '@/core/version/types'
import type { TutorialState } from '@/dashboard/tutorial/types'
import type { DashboardState } from '@/dashboard/types'
import type { LocalisationState } from '@/i18n/types'
import { aReminder } from '@/notifications/reminders/requests'
import type { PushNotificationsState } from '@/notifications/types'
import { aProgramme, someArticles } from '@/programmes/requests'
import type { ProgrammesState } from '@/programmes/types'
import { aCustomAnswer, aCustomEvent, aQuestion, aSpec } from '@/questionnaires/custom/readers'
import type { OpenCustomEvent, OpenCustomSpec } from '@/questionnaires/custom/types'
import { anAnsweredQuestionnaire } from '@/questionnaires/readers'
import type { QuestionnaireState } from '@/questionnaires/types'
import { storedReport } from '@/reports/period/storedReport'
import { aFoundMedication, aMedication, anAppointment } from '@/schedule/carePlan/readers'
import { aDoseItem, aScheduleItem } from '@/schedule/events/readers'
import type { Label } from '@/schedule/events/types'
import { aMissedDose } from '@/schedule/timezone/requests'
import type { MyCareState } from '@/schedule/types'
import { aLogEntry, aLogType } from '@/tracking/log/readers'
import type { LogState, Search } from '@/tracking/log/state'
import type { DailyLogClass, LogEntry } from '@/tracking/log/types'

const flows: OfferedFlow[] = ['fatigue', 'medication', 'appointment', 'struggling']
const someFlows = or(listOf(oneOf(...flows)), [])

const aGroupedMessage = both(
  aMessage,
  record<Omit<GroupedMessage, keyof NewReleaseMessage>>(
    { order: number },
    { isLast: asGiven, groupOrder: number },
  ),
)

const aCourse = record<CourseWithProgress>(
  { id: word, content: word, amountOfSteps: number, progress: number, date: or(date, null) },
  { name: text },
)
const somePreviews = or(listOf(both(aCourse, aPage)), [])

const logs = or(listOf(aLogEntry), [])
const types = or(listOf(aLogType), [])
const symptoms = record<LogState['logs']['favourite']>({ symptoms: or(listOf(word), []) })
const aSearch = fieldsOf<Search>({ searchResults: types })
const labels = or(listOf(record<Label>({ id: word, value: orEmpty(text) })), [])

/** The stored fields that hold something of the backend's pass what its answers pass. */
export const storedAnswers = {
  login: fieldsOf<LoginState>({ lastUser: record({ email: text, id: or(id, null) }) }),
  user: fieldsOf<UserState>({
    flags: listOf(asGiven<UserFlag>),
    projects: listOf(aProject),
    disableNotes: mapOf(boolean),
  }),
  cancerTypes: fieldsOf<CancerTypesState>({ list: listOf(aCancerType) }),
  completeProfile: fieldsOf<CompleteProfileState>({ activeTreatments: listOf(text) }),
  programmes: fieldsOf<ProgrammesState>({
    projects: listOf(aProject),
    projectsArticles: listOf(someArticles),
    pendingConsentPrograms: listOf(aProgramme),
  }),
  dashboard: fieldsOf<DashboardState>({
    topArticles: listOf(anArticle),
    logs: mapOf<LogEntry[], DailyLogClass>(logs),
    dateFirstSeenWeeklyEmails: date,
  }),
  tutorial: fieldsOf<TutorialState>({ currentStep: number }),
  log: fieldsOf<LogState>({
    logs: fieldsOf<LogState['logs']>({
      feeling: aLogType.part,
      symptoms: types,
      activityList: types,
      favourite: symptoms,
      programPriority: symptoms,
      logged: mapOf(logs),
    }),
    recentTypes: fieldsOf<LogState['recentTypes']>({ symptoms: types, activityList: types }),
    searchSymptom: aSearch,
    searchActivity: aSearch,
  }),
  myCare: fieldsOf<MyCareState>({
    schedule: fieldsOf<MyCareState['schedule']>({ events: listOf(aScheduleItem) }),
    medications: listOf(aMedication),
    appointments: listOf(anAppointment),
    medicationHowToTakeMethods: labels,
    medicationSkipReason: labels,
    tzChangeMissedMedications: listOf(aMissedDose),
    logMedicationGroup: fieldsOf<MyCareState['logMedicationGroup']>({
      medications: listOf(aDoseItem),
    }),
    searchMedication: fieldsOf<MyCareState['searchMedication']>({
      searchResults: listOf(aFoundMedication),
    }),
  }),
  reports: storedReport,
  pushNotifications: fieldsOf<PushNotificationsState>({ schedule: listOf(aReminder) }),
  questionnaire: fieldsOf<QuestionnaireState>({
    allQuestionnaires: listOf(anAnsweredQuestionnaire),
    customQuestionnaireSpec: both(
      aSpec,
      record<Pick<OpenCustomSpec, 'questionsMap'>>({ questionsMap: mapOf(aQuestion) }),
    ),
    customQuestionnaireEvent: both(
      aCustomEvent,
      record<Pick<OpenCustomEvent, 'answersMap' | 'path' | 'isInDoubt'>>(
        { answersMap: mapOf(aCustomAnswer), path: listOf(word) },
        { isInDoubt: boolean },
      ),
    ),
  }),
  chatBot: fieldsOf<ChatBotState>({
    chatBotsList: someFlows,
    newReleases: fieldsOf<ChatBotState['newReleases']>({
      messagesGroups: listOf(listOf(aGroupedMessage)),
    }),
    fatigueLastDisplayDate: date,
    strugglingLastDisplayDate: date,
    patientsNumber: number,
  }),
  saved: fieldsOf<SavedState>({ chats: someFlows }),
  articles: fieldsOf<ArticlesState>({
    articleList: listOf(anArticle),
    currentArticle: anArticle.part,
    articleOpenedExternallyTimestamp: date,
  }),
  courses: fieldsOf<CoursesState>({
    availableCourses,
    selectedCourseStep: both(
      both(aCourse, aPage.part),
      record<Pick<CourseStep, 'currentStep'>>({ currentStep: number }),
    ),
    coursesPreviews: somePreviews,
    recommendedCoursesPreviews: somePreviews,
    allCourseSteps: listOf(aPage),
  }),
  localisation: fieldsOf<LocalisationState>({
    currentLocale: oneOf('en', 'en-us'),
    systemLocales: listOf(word),
  }),
  version: fieldsOf<VersionState>({ minimum: text, releaseNotes: text }),
  posthog: fieldsOf<PosthogState>({ surveys: listOf(aSurvey) }),
}
