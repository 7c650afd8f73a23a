import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { allowBranchNavigation, navigateToBranchLink } from '@/notifications/links/actions'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { setPhoneZone } from '@test/phoneZone'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import {
  incrementCurrentPage,
  resetCurrentPage,
  resetSelectedTags,
  setSearchArticlesQuery,
  setSelectedTags,
} from './actions'
import { getArticlesRequest, getTopArticlesRequest, setFavouriteArticleRequest } from './requests'
import {
  getArticleList,
  getIsListAsWanted,
  getRecentArticleList,
  getTopArticles,
} from './selectors'
import { stressTag } from './tags'

const articles = (...ids: string[]) => ({ body: ids.map((articleId) => ({ articleId })) })
const search = (searchQuery: string) => setSearchArticlesQuery({ searchQuery })

/** A store whose requests wait until the test answers them, in the order that it likes. */
function openLibrary() {
  const waiting: { path: string; answer: (answer: Answer) => void }[] = []
  fakeHttp(({ path }) => new Promise((answer) => waiting.push({ path, answer })))
  const store = createSignedInStore()
  return {
    store,
    waitingPaths: () => waiting.map(({ path }) => path),
    listed: () => getArticleList(store.getState()).map(({ articleId }) => articleId),
    async send(...actions: { type: string }[]) {
      actions.forEach((action) => store.dispatch(action))
      await settled()
      jest.advanceTimersByTime(1000)
      await settled()
    },
    async answer(pathEnd: string, answer: Answer) {
      const place = waiting.findIndex(({ path }) => path.endsWith(pathEnd))
      if (place < 0) throw new Error(`No ${pathEnd} among ${waiting.map(({ path }) => path)}`)
      waiting.splice(place, 1)[0].answer(answer)
      await settled()
    },
  }
}

beforeEach(() => {
  forgetEverything()
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
})
afterEach(() => jest.useRealTimers())

test.each([
  ['an earlier search', [search('pai')], 'search=pai', [search('pain')], 'search=pain'],
  ['the whole library', [search('')], 'search=', [search('pain')], 'search=pain'],
  ['a letter that was cleared at once', [], 'search=p', [search('p'), search('')], 'search='],
  [
    'other tags',
    [setSelectedTags({ tag: stressTag })],
    'STRESS&search=',
    [resetSelectedTags()],
    '1&search=',
  ],
])('a late answer for %s does not replace the list', async (_, first, late, second, wanted) => {
  const { send, answer, listed } = openLibrary()
  await send(...first)
  await send(...second)
  await answer(wanted, articles('wanted'))
  await answer(late, articles('late'))

  expect(listed()).toEqual(['wanted'])
})

test('a new list counts its pages afresh, repeats its own search, and takes no page of the old', async () => {
  const { send, answer, listed } = openLibrary()
  await send(search(''))
  await answer('page=1&search=', articles('old'))
  await send(
    incrementCurrentPage(),
    setSearchArticlesQuery({ searchQuery: 'A & B', searchBy: 'author' }),
  )
  await answer('page=1&search=A%20%26%20B&searchBy=author', articles('a'))
  await send(incrementCurrentPage())
  await answer('page=2&search=', articles('old too'))
  await answer('page=2&search=A%20%26%20B&searchBy=author', articles('a', 'b'))

  expect(listed()).toEqual(['a', 'b'])
})

test.each<[string, Answer]>([
  ['fails', { status: 500 }],
  ['is no list', { body: { msg: 'Hello' } }],
])('a page that %s is asked for again, and the one after it waits its turn', async (_, miss) => {
  const { send, answer, listed } = openLibrary()
  await send(search(''))
  await answer('page=1&search=', articles('a'))
  await send(incrementCurrentPage(), incrementCurrentPage())
  await answer('page=2&search=', miss)
  await answer('page=3&search=', articles('c'))
  await send(incrementCurrentPage(), incrementCurrentPage())
  await answer('page=2&search=', articles('b'))
  await answer('page=3&search=', articles('c'))

  expect(listed()).toEqual(['a', 'b', 'c'])
})

describe('when an article leaves the list between two pages', () => {
  const of = (total: number, ...ids: string[]) => ({
    ...articles(...ids),
    headers: { 'x-total-count': String(total) },
  })

  async function turnPage(secondPage: Answer) {
    const library = openLibrary()
    await library.send(search(''))
    await library.answer('page=1&search=', of(4, 'a', 'gone'))
    await library.send(incrementCurrentPage())
    await library.answer('page=2&search=', secondPage)
    return library
  }

  test.each([
    ['before the next page', of(3, 'c'), ['a', 'gone', 'moved', 'c']],
    ['at the end, if no page is left', of(2), ['a', 'gone', 'moved']],
  ])('the one that has moved up is listed %s', async (_, secondPage, expected) => {
    const { answer, listed } = await turnPage(secondPage)
    await answer('page=1&search=', articles('a', 'moved'))

    expect(listed()).toEqual(expected)
  })

  test('the one that has moved up does not join another list', async () => {
    const { send, answer, listed } = await turnPage(of(3, 'c'))
    await send(search('tea'))
    await answer('search=tea', articles('tea'))
    await answer('page=1&search=', articles('a', 'moved'))

    expect(listed()).toEqual(['tea'])
  })
})

test('a further page that fails leaves the list as wanted, under the search of an earlier run', async () => {
  const { store, send, answer } = openLibrary()
  store.dispatch(stateRestored({ articles: { searchQuery: 'tea' } }))
  await send(getArticlesRequest({ tags: '', page: 1, searchQuery: '' }))
  await answer('page=1&search=', articles('a'))
  await send(incrementCurrentPage())
  await answer('page=2&search=', { status: 500 })

  expect(getIsListAsWanted(store.getState())).toBe(true)
})

test('the way to the whole library leaves neither tags nor a search behind', async () => {
  const { store, send, waitingPaths } = openLibrary()
  await send(search('tea'), resetCurrentPage(), setSelectedTags({ tag: stressTag }))
  await send(resetSelectedTags())

  expect(waitingPaths().at(-1)).toBe('api/v1/articles?page=1&search=')
  expect(store.getState().articles.searchQuery).toBe('')
})

test('a heart changes only with the backend’s word, and the next user finds nothing of it', async () => {
  const track = jest.spyOn(MixpanelTracker, 'trackWithProperties')
  const { store, send, answer } = openLibrary()
  const hearts = () =>
    [getArticleList, getTopArticles].map((listIn) =>
      listIn(store.getState()).map(({ favourite }) => !!favourite),
    )
  await send(search(''), getTopArticlesRequest())
  await answer('search=', articles('a', 'b'))
  await answer('feed', { body: { articles: articles('b', 'a').body } })

  await send(
    ...['a', 'b'].map((articleId) => setFavouriteArticleRequest({ articleId, isFavourite: true })),
  )
  await answer('a/favourite/1', { status: 400 })
  await answer('b/favourite/1', { text: '' })
  await send()
  expect(hearts()).toEqual([
    [false, true],
    [true, false],
  ])
  expect(
    track.mock.calls.filter(([name]) => name === 'articleFavouritedSuccessfully'),
  ).toMatchObject([[expect.anything(), { 'Article ID': 'b' }]])

  await send(logUserOut())
  expect(hearts()).toEqual([[], []])
})

test('a link’s article is fetched once the app may open it', async () => {
  const { send, waitingPaths } = openLibrary()
  await send(navigateToBranchLink({ route: 'SingleArticle', parameter: 'a?b' }))
  expect(waitingPaths()).toEqual([])
  await send(allowBranchNavigation())
  expect(waitingPaths()).toEqual(['api/v1/articles/a%3Fb'])
})

describe('west of Greenwich', () => {
  setPhoneZone('America/New_York')

  test('recent reads stand under the days of the phone’s calendar', async () => {
    const { store, send, answer } = openLibrary()
    const times = ['2024-03-06T02:00:00Z', '2024-03-05T12:00:00Z', '2024-03-05T02:00:00Z']
    await send(search(''))
    await answer('search=', { body: times.map((read, articleId) => ({ articleId, read })) })

    expect(getRecentArticleList(store.getState())).toMatchObject([
      { title: '5 Mar 2024', data: [{ articleId: 0 }, { articleId: 1 }] },
      { title: '4 Mar 2024', data: [{ articleId: 2 }] },
    ])
  })
})
