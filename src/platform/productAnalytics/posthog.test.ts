import { Linking } from 'react-native'

import { startPostHog } from './posthog'

jest.mock('../keyValueStorage', () => require('@test/phoneServices'))
jest.mock('../device', () => ({ device: { os: 'ios' }, getDeviceId: async () => 'phone-1' }))

test('the service knows the device, and never the link that opened the app', async () => {
  jest.useFakeTimers()
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('ostiva://invitation/SECRET')
  const sent: string[] = []
  globalThis.fetch = async (_, request) => {
    sent.push(String(request?.body))
    return new Response('{}')
  }
  const posthog = await startPostHog('project')
  posthog.screen('Home')
  await jest.advanceTimersByTimeAsync(20_000)
  jest.useRealTimers()

  const told = sent.join()
  expect(told).toContain('"Device ID":"phone-1"')
  expect(told).toContain('Application Opened')
  expect(told).not.toContain('SECRET')
})
