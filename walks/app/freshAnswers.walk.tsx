import { screen } from '@testing-library/react-native'

import { brokenScreenRetried } from '@/core/activity/actions'
import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import {
  arriveAt,
  goTo,
  press,
  pressFirst,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { walk } from '@walks/support/walk'

const OLD = ' (old)'
const SHOWN = /^(name|header|body|about|logTypeName|projectName|contact|introductionText)$/
const LABELS = /how-to-take|skip-reasons/

function withOldTexts(answer: unknown, shown: RegExp): unknown {
  if (Array.isArray(answer)) return answer.map((entry) => withOldTexts(entry, shown))
  if (typeof answer !== 'object' || answer === null) return answer
  const fields = Object.entries(answer).map(([name, value]) => [
    name,
    typeof value === 'string' && shown.test(name) ? value + OLD : withOldTexts(value, shown),
  ])
  return Object.fromEntries(fields)
}

let isOld = true
const changeAnswer = (answer: unknown, path: string) =>
  isOld ? withOldTexts(answer, LABELS.test(path) ? /^value$/ : SHOWN) : answer
beforeEach(() => {
  isOld = true
})

/** The places in the state where a text of the old answers stands. */
function findOld(state: unknown, place = ''): string[] {
  if (typeof state === 'string') return state.includes(OLD) ? [place] : []
  if (typeof state !== 'object' || state === null) return []
  return Object.entries(state).flatMap(([name, value]) => findOld(value, `${place}/${name}`))
}

walk(
  'Retry leaves nothing in the state that the backend no longer says',
  async ({ dispatch, getState }) => {
    await see(/Good Morning/)
    await goTo(Route.ManageSchedule)
    await see(/Omeprazole/)
    await goTo(Route.SelectMedication)
    await type('Search medications', 'Temozolomide')
    await see(/Temozolomide/)
    await goTo(Route.SelectSymptom)
    await see(/Nausea/)
    await type(/search/i, 'na')
    await goTo(Route.SelectActivity)
    await see(/Tai chi/)
    await type(/search/i, 'tai')
    await goTo(Route.Articles)
    await see(/Questions worth asking/)
    await goTo(Route.CoursesAll)
    await see(/Twelve days of calm/)
    await goTo(Route.SettingsAllQuestionnaires)
    await goTo(Route.SettingsCancerAndPersonalDetails)
    await goTo(Route.ReportsRoot)
    await see(/Nausea/)
    await wait()

    isOld = false
    const draw = jest.fn()
    await dispatch(brokenScreenRetried({ draw }))
    await wait(3000)
    expect(draw).toHaveBeenCalledTimes(1)
    expect(findOld(getState())).toEqual([])
    expect(getState().log.searchSymptom.searchQuery).toBe('na')
  },
  { signedInAs: 'demo', changeAnswer },
)

walk(
  'Retry brings the record anew that is open on the screen',
  async ({ dispatch }) => {
    const seeRenewed = async () => {
      const route = globalGetCurrentRoute()?.name
      await see(/\(old\)/)
      isOld = false
      const draw = jest.fn()
      await dispatch(brokenScreenRetried({ draw }))
      await wait(2000)
      expect(draw).toHaveBeenCalledTimes(1)
      expect(globalGetCurrentRoute()?.name).toBe(route)
      expect(screen.queryAllByText(/\(old\)/).map(({ children }) => children.join())).toEqual([])
      isOld = true
    }

    await see(/Good Morning/)
    await goTo(Route.Articles)
    await press(/Questions worth asking/)
    await arriveAt(Route.SingleArticle)
    await seeRenewed()

    await goTo(Route.ReportsRoot)
    await pressTestId('day-2026-06-13')
    await arriveAt(Route.ReportsDailyReport)
    await seeRenewed()

    await goTo(Route.CoursesAll)
    await pressFirst(/^Twelve days of calm/)
    await arriveAt(Route.CoursesAllSteps)
    await seeRenewed()
    await pressFirst(/One slow breath/)
    await arriveAt(Route.CoursesStep)
    await seeRenewed()

    await goTo(Route.DailySchedule)
    await pressFirst(/Weekly check-in/)
    await arriveAt(Route.QuestionnaireCustomWelcome)
    await seeRenewed()
  },
  { signedInAs: 'demo', changeAnswer },
)
