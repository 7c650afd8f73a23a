import { strict as assert } from 'node:assert'

import { journey } from './journey'

journey(
  'a journey begins signed in where and when it says, and both clocks move on together',
  async ({ page, control, clock }) => {
    await page.getByTestId('HomeTab').waitFor()
    await clock.advanceTo('2027-03-01T07:30+09:00')

    assert.equal(
      await page.evaluate(() => new Date().toLocaleString('sv').slice(0, 16)),
      '2027-03-01 07:30',
    )
    assert.equal(new Date(await control.now()).toISOString().slice(0, 16), '2027-02-28T22:30')
  },
  { signedInAs: 'empty', startsAt: '2027-01-01T23:00+09:00', zone: 'Asia/Tokyo' },
)
