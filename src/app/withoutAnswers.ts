import type { RootState } from './rootReducer'

/** The state without what the backend gives again. All that the user has typed or chosen stays. */
export const withoutAnswers = (state: RootState, fresh: RootState): RootState => ({
  ...state,
  articles: { ...state.articles, articleList: [] },
  courses: { ...state.courses, coursesPreviews: [], recommendedCoursesPreviews: [] },
  dashboard: { ...state.dashboard, topArticles: [], logs: fresh.dashboard.logs },
  log: { ...state.log, logs: fresh.log.logs, recentTypes: fresh.log.recentTypes },
  myCare: {
    ...state.myCare,
    medications: [],
    appointments: [],
    schedule: { ...state.myCare.schedule, events: [] },
  },
  programmes: { ...state.programmes, projectsArticles: [] },
  questionnaire: { ...state.questionnaire, allQuestionnaires: [] },
  reports: {
    ...fresh.reports,
    startDate: state.reports.startDate,
    endDate: state.reports.endDate,
    lastVisitedDate: state.reports.lastVisitedDate,
    isReportsSummaryNotificationVisible: state.reports.isReportsSummaryNotificationVisible,
  },
})
