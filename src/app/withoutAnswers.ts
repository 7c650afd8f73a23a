import type { RootState } from './rootReducer'

const withoutResults = <Search extends { searchResults: unknown[] }>(search: Search) => ({
  ...search,
  searchResults: [],
})

/**
 * The state without what the backend gives again. All that the user has typed or chosen stays, and
 * so does the record that is open: `openRecords.ts` brings the new one before it is drawn.
 */
export const withoutAnswers = (state: RootState, fresh: RootState): RootState => ({
  ...state,
  articles: { ...state.articles, articleList: [] },
  courses: { ...state.courses, coursesPreviews: [], recommendedCoursesPreviews: [] },
  dashboard: { ...state.dashboard, topArticles: [], logs: fresh.dashboard.logs },
  log: {
    ...state.log,
    logs: fresh.log.logs,
    recentTypes: fresh.log.recentTypes,
    searchSymptom: withoutResults(state.log.searchSymptom),
    searchActivity: withoutResults(state.log.searchActivity),
  },
  myCare: {
    ...state.myCare,
    medications: [],
    appointments: [],
    medicationSkipReason: [],
    searchMedication: withoutResults(state.myCare.searchMedication),
    schedule: { ...state.myCare.schedule, events: [] },
    scheduleRuns: { ...state.myCare.scheduleRuns, shown: {} },
  },
  programmes: { ...state.programmes, projectsArticles: [] },
  questionnaire: { ...state.questionnaire, allQuestionnaires: [] },
  reports: {
    ...fresh.reports,
    startDate: state.reports.startDate,
    endDate: state.reports.endDate,
    isPeriodChosen: state.reports.isPeriodChosen,
    selectedSymptom: state.reports.selectedSymptom,
    selectedDay: state.reports.selectedDay,
    requestedDay: state.reports.requestedDay,
    lastVisitedDate: state.reports.lastVisitedDate,
    isReportsSummaryNotificationVisible: state.reports.isReportsSummaryNotificationVisible,
  },
})
