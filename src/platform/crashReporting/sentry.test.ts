import * as Sentry from '@sentry/react-native'

import { startSentry } from './sentry'

jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  setUser: jest.fn(),
  breadcrumbsIntegration: jest.fn(),
  getIsolationScope: () => ({ clearBreadcrumbs() {} }),
}))
jest.mock('../device', () => ({
  device: { os: 'android' },
  getDeviceId: async () => 'phone-1',
}))

const started = async () => {
  const crashReporting = await startSentry()
  const { beforeSend } = jest.mocked(Sentry.init).mock.calls[0][0]
  return { crashReporting, beforeSend: beforeSend! }
}

test('a report from a simulator is dropped, one without a device is sent', async () => {
  const { beforeSend } = await started()
  const send = (contexts: Record<string, { simulator: boolean }>) =>
    beforeSend({ type: undefined, contexts }, {})

  expect(send({ device: { simulator: true } })).toBeNull()
  expect(send({ device: { simulator: false } })).not.toBeNull()
  expect(send({})).not.toBeNull()
})

test('an Android phone tells its own id until its user is known', async () => {
  const { crashReporting } = await started()
  expect(Sentry.setUser).toHaveBeenLastCalledWith({ id: 'phone-1' })
  crashReporting.setUser({ id: '7' })
  expect(Sentry.setUser).toHaveBeenLastCalledWith({ id: '7' })
  crashReporting.setUser(null)
  expect(Sentry.setUser).toHaveBeenLastCalledWith({ id: 'phone-1' })
})

test.each([
  ['https://ann:secret@example.org:8080/lung/leaflet?code=1#x', 'https://example.org:8080'],
  ['www.example.org/lung', 'www.example.org'],
  ['mailto:ann@example.org', 'mailto:'],
  [
    "Could not open URL 'ostiva://content/lung': none",
    "Could not open URL 'ostiva://content': none",
  ],
  ['Cannot read a:b of 1/2', 'Cannot read a:b of 1/2'],
])('%j goes into a report as %j', async (text, told) => {
  const { beforeSend } = await started()
  const exception = { values: [{ type: 'Error', value: text }] }
  expect(beforeSend({ type: undefined, tags: { url: text }, exception }, {})).toMatchObject({
    tags: { url: told },
    exception: { values: [{ type: 'Error', value: told }] },
  })
})
