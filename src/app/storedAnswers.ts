import type { LoginState } from '@/accounts/authentication/types'
import type { BiometricSettingsState } from '@/accounts/biometrics/types'
import { aCancerType } from '@/accounts/profile/cancerTypes/requests'
import type { CancerTypesState } from '@/accounts/profile/cancerTypes/types'
import type { CompleteProfileState } from '@/accounts/profile/types'
import { aProject, availableCourses, numberOfSteps } from '@/accounts/user/readers'
import type { UserFlag, UserState } from '@/accounts/user/types'
import type { GroupedMessage, NewReleaseMessage } from '@/chatbot/newReleases/types'
import { aMessage } from '@/chatbot/requests'
import type { SavedState } from '@/chatbot/saved/types'
import type { ChatBotState, OfferedFlow } from '@/chatbot/types'
import { anArticle } from '@/content/articles/readers'
import type { ArticlesState } from '@/content/articles/types'
import type { CoursesState, CourseStep, CourseWithProgress } from '@/content/courses/types'
import { aPage } from '@/content/pages/readers'
import type { DownTimeState } from '@/core/downtime/types'
import type { ModalId } from '@/core/modals/modalIds'
import { withWarningsAlone } from '@/core/modals/reducer'
import type { ModalsState } from '@/core/modals/types'
import type { PermissionsState } from '@/core/permissions/types'
import {
  asGiven,
  boolean,
  both,
  date,
  fieldsOf,
  id,
  isRecord,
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
import type { Faults, Reader } from '@/core/reading/readers'
import type { SessionState } from '@/core/session/types'
import { aSurvey } from '@/core/surveys/requests'
import type { PosthogState } from '@/core/surveys/types'
import type { CalendarDate } from '@/core/time/dates'
import type { VersionState } from '@/core/version/types'
import type { TutorialState } from '@/dashboard/tutorial/types'
import type { DashboardState } from '@/dashboard/types'
import type { LocalisationState } from '@/i18n/types'
import type { BranchState, LinkRoute } from '@/notifications/links/types'
import { aReminder } from '@/notifications/reminders/requests'
import type { PushNotificationsState } from '@/notifications/types'
import { aProgramme, someArticles } from '@/programmes/requests'
import type { ProgrammesState } from '@/programmes/types'
import { aCustomAnswer, aCustomEvent, aQuestion, aSpec } from '@/questionnaires/custom/readers'
import type { OpenCustomEvent, OpenCustomSpec } from '@/questionnaires/custom/types'
import { anAnsweredQuestionnaire } from '@/questionnaires/readers'
import type { ModalPromptState } from '@/questionnaires/reminderPrompt/types'
import type { QuestionnaireState } from '@/questionnaires/types'
import { storedReport } from '@/reports/period/storedReport'
import type { ReviewPromptState } from '@/reviewPrompt/types'
import type { CalendarState } from '@/schedule/calendar/types'
import { aFoundMedication, aMedication, anAppointment } from '@/schedule/carePlan/readers'
import { aDoseItem, aScheduleItem } from '@/schedule/events/readers'
import type { Label } from '@/schedule/events/types'
import { aMissedDose } from '@/schedule/timezone/requests'
import type { TimezoneState } from '@/schedule/timezone/types'
import type { MyCareState } from '@/schedule/types'
import type { FeedbackState } from '@/settings/feedback/types'
import { aLogEntry, aLogType, aWarning } from '@/tracking/log/readers'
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
  { id: word, content: word, amountOfSteps: numberOfSteps, progress: number, date: or(date, null) },
  { name: text },
)
const aCourseStep = both(
  both(aCourse, aPage.part),
  record<Pick<CourseStep, 'currentStep'>>({ currentStep: number }),
)
const somePreviews = or(listOf(both(aCourse, aPage)), [])

const logs = or(listOf(aLogEntry), [])
const types = or(listOf(aLogType), [])
const symptoms = record<LogState['logs']['favourite']>({ symptoms: or(listOf(word), []) })
const aSearch = fieldsOf<Search>({ searchResults: types })
const labels = or(listOf(record<Label>({ id: word, value: orEmpty(text) })), [])

const anOpenEvent = both(
  aCustomEvent,
  record<Pick<OpenCustomEvent, 'answersMap' | 'path' | 'isInDoubt'>>(
    { answersMap: mapOf(aCustomAnswer), path: listOf(word) },
    { isInDoubt: boolean },
  ),
)

/** Before anything is opened its record has no id. The restore fills an empty one. */
const opened =
  <Shape extends object>(id: string & keyof Shape, read: Reader<Shape>): Reader<Shape> =>
  (value, faults) =>
    isRecord(value) && value[id] ? read(value, faults) : ({} as Shape)

const aQueue = fieldsOf<ModalsState>({ modalsList: or(listOf(word<ModalId>), []) })

/** A modal that this version does not know, or that is in no queue, would never close. */
function storedWarnings(value: unknown, faults: Faults) {
  const queue = aQueue(value, faults)
  return queue?.modalsList && withWarningsAlone(queue)
}

/**
 * The stored fields that hold something of the backend's pass what its answers pass. Lists, and
 * what starts as null or false, are read too: the restore cannot tell their kind.
 */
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
      symptoms: types,
      activityList: types,
      favourite: symptoms,
      programPriority: symptoms,
      logged: mapOf(logs),
    }),
    shownDate: date,
    recentTypes: fieldsOf<LogState['recentTypes']>({ symptoms: types, activityList: types }),
    searchSymptom: aSearch,
    searchActivity: aSearch,
    warnings: mapOf(aWarning),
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
    customQuestionnaireEvent: opened('questionnaireUserEventId', anOpenEvent),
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
  }),
  courses: fieldsOf<CoursesState>({
    availableCourses,
    selectedCourseStep: opened('id', aCourseStep),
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
  settings: fieldsOf<BiometricSettingsState>({ usersWithBiometrics: listOf(word) }),
  calendar: fieldsOf<CalendarState>({ calendarDates: listOf(date<CalendarDate>) }),
  permissions: fieldsOf<PermissionsState>({
    notifications: fieldsOf<PermissionsState['notifications']>({
      modalReminderLastSeen: or(date, false),
    }),
  }),
  branch: fieldsOf<BranchState>({ route: or(text<LinkRoute>, false) }),
  reviewPrompt: fieldsOf<ReviewPromptState>({ lastReviewPromptDate: date }),
  modalPrompt: fieldsOf<ModalPromptState>({
    pushNotificationModal: fieldsOf<ModalPromptState['pushNotificationModal']>({
      lastShownDate: date,
    }),
  }),
  modals: storedWarnings,
  session: fieldsOf<SessionState>({ start: date, leftAt: date }),
  timezone: fieldsOf<TimezoneState>({ currentTimezone: word, newSuggestedTimezone: word }),
  feedback: fieldsOf<FeedbackState>({ suggestLogEntry: oneOf('symptom', 'activity') }),
  downTime: fieldsOf<DownTimeState>({ maintenanceUntil: or(text, false) }),
}
