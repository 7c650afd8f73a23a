import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import {
  clearContent,
  getContent,
  getKQVTVideoLink,
  setKQVTVideoComponentSeenFirstTime,
  setKQVTVideoLink,
} from './actions'
import { getKQVTVideo, getShouldShowKQVTVideoComponent, getShownContent } from './selectors'

beforeEach(forgetEverything)

test('the content screen has the page that was asked for last, though another arrives later', async () => {
  fakeHttp(async ({ path }) => {
    if (path.endsWith('slow')) await settled()
    return { body: { contentId: '1', header: path, body: 'A text' } }
  })
  const store = createSignedInStore()
  store.dispatch(getContent({ contentLink: 'slow' }))
  store.dispatch(getContent({ contentLink: '../quick' }))
  await settled()
  await settled()
  expect(getShownContent(store.getState())?.header).toBe('api/v1/content/..%2Fquick')
  store.dispatch(clearContent())
  expect(getShownContent(store.getState())).toBeUndefined()
})

test('a page without a text, such as one of a picture alone, opens', async () => {
  fakeHttp(() => ({ body: { contentId: '1', imageUrl: 'https://example.org/1.jpg', body: '' } }))
  const store = createSignedInStore()
  store.dispatch(getContent({ contentLink: 'picture' }))
  await settled()
  expect(getShownContent(store.getState())?.contentId).toBe('1')
})

test.each([
  ['', 0],
  ['..', 0],
  ['without-id', 1],
])('the link "%s" gives no page, after %i requests', async (contentLink, requests) => {
  const calls = fakeHttp(() => ({ body: { body: 'A text' } }))
  const store = createSignedInStore()
  store.dispatch(getContent({ contentLink }))
  await settled()
  expect(calls).toHaveLength(requests)
  expect(getShownContent(store.getState())).toBeUndefined()
})

test.each([
  [
    '{"a":"https://example.org/1.mp4","b":"https://example.org/2.mp4"}',
    'https://example.org/1.mp4',
  ],
  ['{"a":"no address"}', ''],
])('the video of the page %s is "%s"', async (mobiledoc, link) => {
  fakeHttp(() => ({ body: { contentId: '1', mobiledoc } }))
  const store = createSignedInStore()
  store.dispatch(setKQVTVideoLink('https://example.org/old.mp4'))
  store.dispatch(getKQVTVideoLink())
  await settled()
  expect(getKQVTVideo(store.getState())).toBe(link)
})

test('the video is offered for five days from its first sight', () => {
  const store = createSignedInStore()
  const isOfferedIn = (days: number) =>
    getShouldShowKQVTVideoComponent(store.getState(), Date.now() + days * 86_400_000)
  expect(isOfferedIn(0)).toBe(false)
  store.dispatch(setKQVTVideoComponentSeenFirstTime())
  expect([isOfferedIn(4.9), isOfferedIn(5.1)]).toEqual([true, false])
})
