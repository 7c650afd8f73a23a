import { stateRestored } from '@/core/storedState/actions'
import { setPhoneZone } from '@test/phoneZone'
import { createSignedOutStore } from '@test/signedOutStore'
import { getAreWeeklyEmailsOffered } from './selectors'

describe('the weekly e-mails, first seen at 10:00 shortly before the clocks go forward', () => {
  setPhoneZone('Europe/London')
  const seen = { dateFirstSeenWeeklyEmails: '2026-03-26T10:00:00.000Z' }

  test.each([
    ['are offered for five whole days', '2026-04-01T09:59', seen, null, true],
    ['are not offered on the sixth', '2026-04-01T10:00', seen, null, false],
    ['are offered on a clock that was set back', '2026-03-01T10:00', seen, false, true],
    ['are not offered to who has consented', '2026-03-26T10:00', seen, true, false],
    [
      'are not offered again',
      '2026-03-26T10:00',
      { ...seen, weeklyEmailsCardPressed: true },
      false,
      false,
    ],
  ])('%s', (_, clock, dashboard, weeklyEmailConsent, isOffered) => {
    const store = createSignedOutStore()
    store.dispatch(stateRestored({ dashboard, user: { weeklyEmailConsent } }))
    expect(getAreWeeklyEmailsOffered(new Date(clock))(store.getState())).toBe(isOffered)
  })
})
