import { fireEvent, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'

import { setSelectedTerritory } from '@/accounts/profile/actions'
import { getArticleList } from '@/content/articles/selectors'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { seedLogs } from '@e2e/tracking/storedLogs'
import { arriveAt, goTo, press, pressTestId, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const CALM = 'Finding calm in one breath'

async function fling() {
  fireEvent(screen.getByTestId('articlesList'), 'momentumScrollBegin')
  await wait()
}

walk(
  'each fling brings a page until one is empty, also when a removed article has shortened the first',
  async ({ control, getState }) => {
    await goTo(Route.Articles)
    await screen.findByTestId('article-A warming carrot soup')
    await control.send('DELETE', 'articles/2')
    await pressTestId('article-A warming carrot soup')
    await see('Sorry, this article is no longer available')

    await control.forgetRequests()
    await fling()
    expect(getArticleList(getState())).toHaveLength(20)
    for (let flings = 0; flings < 5; flings += 1) await fling()
    await press('PAIN', 'checkbox')
    await wait()
    await fling()
    // Page 2, page 1 again, pages 3 and 4, the empty fifth, and the one short page of the tag.
    const requests = await control.requests()
    expect(requests.filter((request) => request === 'GET /api/v1/articles')).toHaveLength(6)
  },
  { signedInAs: 'empty' },
)

walk(
  'an article is found by the search, and then stands among the recent reads',
  async () => {
    await goTo(Route.Articles)
    await press('LAST READ', 'checkbox')
    await see('No articles found')
    await press('Show all articles')
    await screen.findByTestId('article-A slow start to the morning')
    await press('My favourites', 'checkbox')
    await see('Tap the heart on an article to keep it here')
    await press('Show all articles')
    await screen.findByTestId('article-A slow start to the morning')

    await type('Search articles', 'porridge')
    await press('Porridge three ways')
    await arriveAt(Route.SingleArticle)
    await see('2 mins read')
    await pressTestId('backButtonWithBackground')
    await press('Done')
    await press('LAST READ', 'checkbox')
    await see(/You haven’t read anything before\s17 Jun 2026/)
    await screen.findByTestId('article-Porridge three ways')
  },
  { signedInAs: 'empty' },
)

walk(
  'what was listed before does not pass for the result of a search that failed',
  async ({ control }) => {
    await goTo(Route.Articles)
    await screen.findByTestId('article-A slow start to the morning')
    await control.fail({ path: 'api/v1/articles', status: 400, times: 1 })
    await type('Search articles', 'porridge')
    await wait(1500)
    expect(screen.queryByTestId(/^article-search-result/)).toBeNull()
    await press('Done')
    await press('Retry')
    await wait(1500)
    await screen.findByTestId('article-Porridge three ways')
    expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull()
  },
  { signedInAs: 'empty' },
)

walk(
  'articles and the daily log that could not be loaded are there once their tabs are opened again',
  async ({ control }) => {
    await control.fail({ path: 'api/v1/articles', status: 400 }, { path: 'logs', status: 400 })
    await goTo(Route.Articles)
    await see('Retry')
    await goTo(Route.Track)
    await wait()
    await goTo(StackNavigatorRoute.Dashboard)
    await control.heal()
    await goTo(Route.Articles)
    await screen.findByTestId('article-A slow start to the morning')
    await goTo(Route.Track)
    await see('25% in control')
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['FEELING', '2026-06-17T00:10', { value: '0.25' }]),
  },
)

walk(
  'an author whose articles could not be loaded is sought again as an author',
  async ({ control, getState }) => {
    await goTo(Route.Articles)
    await type('Search articles', 'maya')
    await wait(1500)
    await control.fail({ path: 'api/v1/articles', status: 400, times: 1 })
    await press('Maya Whitlock')
    await press('Retry')
    await wait()
    expect(getState().articles.listQuery).toMatchObject({ searchBy: 'author' })
  },
  { signedInAs: 'empty' },
)

walk(
  'an article of Home leads to its links, and to its author in the library',
  async ({ getState }) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
    await press(CALM)
    await press('more ways to relax', 'link')
    expect(openURL).toHaveBeenLastCalledWith('https://www.example.org/relax')
    expect(getState().articles.isArticleOpenedExternally).toBe(true)

    await press('Maya Whitlock', 'link')
    await arriveAt(Route.Articles)
    await wait(1500)
    const authors = new Set(getArticleList(getState()).map(({ author }) => author))
    expect([...authors]).toEqual(['Maya Whitlock'])
    expect(screen.queryByTestId('singleArticleView', { includeHiddenElements: true })).toBeNull()
  },
  { signedInAs: 'empty' },
)

walk(
  'an open search gives way to the list of an author, and to the library that Home offers',
  async () => {
    await goTo(Route.Articles)
    await type('Search articles', 'porridge')
    await press('Porridge three ways')
    await press('The Kind Kitchen', 'link')
    await wait(1500)
    await screen.findByTestId('article-Porridge three ways')

    await type('Search articles', 'porridge')
    await goTo('DashboardStackNavigator')
    await press('Read more')
    await arriveAt(Route.Articles)
    await screen.findByTestId('article-A slow start to the morning')
  },
  { signedInAs: 'empty' },
)

walk(
  'a link that cannot be opened is reported, and does not count as leaving the app',
  async ({ getState, reported }) => {
    jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'))
    await press(CALM)
    await press('more ways to relax', 'link')
    await wait(100)
    expect(String(reported)).toMatch('No browser')
    expect(getState().articles.isArticleOpenedExternally).toBe(false)
  },
  { signedInAs: 'empty', withMistake: /No browser/ },
)

walk(
  'in the United States neither Home nor the library offers articles',
  async ({ dispatch }) => {
    await see('Suggested articles for you')
    await dispatch(setSelectedTerritory('US'))
    expect(screen.queryByTestId('suggested-articles')).toBeNull()
    await goTo(Route.Articles)
    await see('Articles not yet available - coming soon')
  },
  { signedInAs: 'empty' },
)
