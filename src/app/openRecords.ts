import { getSingleArticleRequest } from '@/content/articles/requests'
import { getCurrentArticle } from '@/content/articles/selectors'
import { fetchPage, showStep } from '@/content/courses/pageEffects'
import { getCourseStepsRequest } from '@/content/courses/requests'
import { getSelectedCourseStep } from '@/content/courses/selectors'
import { LEARN_ABOUT_THE_APP_CONTENT } from '@/content/pages/links'
import type { WithContent } from '@/content/pages/types'
import { select, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { endOfRun } from '@/core/requests/runs'
import { sendAndWait } from '@/core/requests/sendAndWait'
import {
  getCustomQuestionnaireEventRequest,
  getCustomQuestionnaireSpecRequest,
} from '@/questionnaires/custom/requests'
import { getCurrentQuestionnaireEventId } from '@/questionnaires/selectors'
import { getSelectedDay } from '@/reports/daily/selectors'
import { getDailyReportsRequest } from '@/reports/requests'

function* fetchLinkedPage(): Steps {
  const link = yield* select(({ content }: WithContent) => content.shownLink)
  if (link) yield* fetchPage(link)
}

function* fetchInstructions(): Steps {
  yield* fetchPage(LEARN_ABOUT_THE_APP_CONTENT)
}

function* fetchArticle(): Steps {
  const { articleId } = yield* select(getCurrentArticle)
  if (articleId !== undefined) yield* sendAndWait(getSingleArticleRequest({ articleId }))
}

function* fetchReportedDay(): Steps {
  const date = yield* select(getSelectedDay)
  if (date) yield* sendAndWait(getDailyReportsRequest({ date, isWaitedFor: true }))
}

function* fetchCourseStep(): Steps {
  const step = yield* select(getSelectedCourseStep)
  if (step) yield* showStep(step, step.currentStep)
}

function* fetchCourseSteps(): Steps {
  const course = yield* select(getSelectedCourseStep)
  if (!course) return
  yield* sendAndWait(getCourseStepsRequest({ contentLink: course.content, isWaitedFor: true }))
}

function* fetchQuestionnaire(): Steps {
  const questionnaireEventId = yield* select(getCurrentQuestionnaireEventId)
  const event = yield* sendAndWait(getCustomQuestionnaireEventRequest({ questionnaireEventId }))
  // One that another phone has completed meanwhile is not opened, and its questions don't come.
  if (event && event.percentComplete !== 100)
    yield* takeFirst(endOfRun(getCustomQuestionnaireSpecRequest))
}

/** By the screen that shows it: a record that was fetched as the screen opened. */
const fetchByRoute: Partial<Record<string, () => Steps>> = {
  [Route.SingleArticle]: fetchArticle,
  [Route.ReportsDailyReport]: fetchReportedDay,
  [Route.CoursesStep]: fetchCourseStep,
  [Route.CoursesAllSteps]: fetchCourseSteps,
  [Route.Content]: fetchLinkedPage,
  [Route.LearnAboutTheApp]: fetchInstructions,
  [Route.QuestionnaireCustomWelcome]: fetchQuestionnaire,
  [Route.QuestionnaireCustomForm]: fetchQuestionnaire,
}

/** Waits for the new record of the screen on show, which replaces the old one. */
export function* fetchShownRecord(): Steps {
  const fetchRecord = fetchByRoute[globalGetCurrentRoute()?.name ?? '']
  if (fetchRecord) yield* fetchRecord()
}
