import { StackNavigatorRoute as Stack } from '@/core/navigation/routes'
import { I18n } from '@/i18n/I18n'

/** The tour, in its order: the tab that each step opens, and what its coach mark points at. */
export const tutorialStepsScheme = [
  { id: 0, texts: 'app.tutorial.step1', route: Stack.Schedule, host: 'AddScheduleItemButton' },
  { id: 1, texts: 'app.tutorial.step2', route: Stack.Track, host: Stack.Track },
  { id: 2, texts: 'app.tutorial.step3', route: Stack.Reports, host: Stack.Reports },
  { id: 3, texts: 'app.tutorial.step4', route: Stack.Articles, host: Stack.Articles },
  { id: 4, texts: 'app.tutorial.step5', route: Stack.Dashboard, host: Stack.Dashboard },
] as const

export type TutorialStep = (typeof tutorialStepsScheme)[number]

export const FINISHED_STEP = tutorialStepsScheme.length

export const describeStep = ({ id, texts }: TutorialStep) => ({
  id,
  title: I18n.t(`${texts}.title`),
  screen: I18n.t(`${texts}.screen`),
  text: I18n.t(`${texts}.text`),
})
