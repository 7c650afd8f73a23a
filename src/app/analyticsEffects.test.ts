import { trackMixpanelEvent } from '@/core/analytics/actions'
import { buildSettings } from '@/platform/buildSettings'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { createSignedInStore } from '@test/signedInStore'

jest.mock('@/platform/eventAnalytics')

const { trackWithProperties } = jest.mocked(MixpanelTracker)
const common = {
  Environment: 'https://api.test/',
  'Is new user': false,
  'No Active Treatments': false,
}

beforeEach(() => trackWithProperties.mockClear())

test('every event carries the common properties, whatever its sender says of them', () => {
  const store = createSignedInStore()
  store.dispatch(trackMixpanelEvent({ eventName: 'openedMenu' }))
  store.dispatch(
    trackMixpanelEvent({
      eventName: 'openedArticle',
      properties: { 'Article ID': 'a1', Environment: 'elsewhere' },
    }),
  )

  expect(trackWithProperties.mock.calls).toEqual([
    ['openedMenu', common],
    ['openedArticle', { 'Article ID': 'a1', ...common }],
  ])
})

test('builds for end-to-end tests send no events', () => {
  buildSettings.IS_E2E_ENV = 'true'
  createSignedInStore().dispatch(trackMixpanelEvent({ eventName: 'openedMenu' }))
  delete buildSettings.IS_E2E_ENV

  expect(trackWithProperties).not.toHaveBeenCalled()
})
