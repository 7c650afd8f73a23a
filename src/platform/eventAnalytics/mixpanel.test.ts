import { startMixpanel } from './mixpanel'

jest.mock('../keyValueStorage', () => require('@test/phoneServices'))

test('what is known of one user is never told of the next', async () => {
  jest.useFakeTimers()
  const sent: string[] = []
  globalThis.fetch = async (url, request) => {
    sent.push(`${url} ${decodeURIComponent(String(request?.body))}`)
    return new Response('1')
  }
  const mixpanel = await startMixpanel('project')
  await mixpanel.identify('ann')
  await mixpanel.set({ 'First Name': 'Ann' })
  await mixpanel.reset()
  await mixpanel.identify('ben')
  await mixpanel.set({ 'User Role': 'CARER' })
  await jest.advanceTimersByTimeAsync(20_000)
  jest.useRealTimers()

  const profiles = sent.filter((line) => line.includes('/engage/'))
  expect(profiles).toEqual([expect.stringMatching(/"\$distinct_id":"ben"/)])
  expect(profiles[0]).toContain('CARER')
  expect(profiles[0]).not.toContain('Ann')
})
