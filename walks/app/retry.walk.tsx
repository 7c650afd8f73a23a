import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { stateRestored } from '@/core/storedState/actions'
import { setReportsStartDate } from '@/reports/actions'
import { goTo, press, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const APOLOGY = /^Sorry, there was an error/

const broken = {
  articles: { articleList: [null] },
  dashboard: { topArticles: [null] },
  myCare: { medications: [null] },
  reports: { topActivitiesList: [null] },
}

walk(
  'Retry on a broken screen brings it back with what the backend holds, and leaves what was typed and chosen',
  async ({ dispatch, getState }) => {
    await goTo(Route.ContactUs)
    await type(/message/i, 'My pills are late')
    await goTo(Route.ReportsRoot)
    await dispatch(setReportsStartDate('2026-06-10T04:00:00.000Z'))
    await see('Nausea')
    await dispatch(stateRestored(broken))

    await see(APOLOGY)
    await press('Retry')
    await see('Nausea')
    expect(getState()).toMatchObject({
      contactUs: { text: 'My pills are late' },
      reports: { startDate: '2026-06-10T04:00:00.000Z' },
    })
    await goTo(Route.ManageSchedule)
    await see(/Omeprazole/)
    await goTo(Route.Articles)
    await see('Questions worth asking')
    await wait()
    expect(screen.queryByText(APOLOGY)).toBeNull()
  },
  { signedInAs: 'demo', withMistake: /null|error boundary/ },
)
