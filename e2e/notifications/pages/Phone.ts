import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { dayIn, formatTimeWithTimezone } from '@/core/time/zones'
import type { TimedNotification } from '@/platform/localNotifications/types'
import { eventually } from '@e2e/support/eventually'

const LONDON = 'Europe/London'

/** As "06-17 08:00". */
export const inLondon = (moment: string | number) =>
  `${dayIn(LONDON, moment).slice(5)} ${formatTimeWithTimezone(moment, LONDON)}`

/** The phone around the app: its notifications, and what reaches the app from outside. */
export class Phone {
  constructor(private readonly page: Page) {}

  /** Those to come, and those that are shown. */
  reminders = (): Promise<TimedNotification[]> =>
    this.page.evaluate(
      () =>
        new Promise((resolve) => {
          const opening = indexedDB.open('notifications')
          opening.onsuccess = () => {
            const reading = opening.result.transaction('items').objectStore('items').get('planned')
            reading.onsuccess = () => resolve(JSON.parse(reading.result ?? '[]'))
          }
        }),
    )

  /** Planning follows a fetch, and nothing on screen tells when it is done. */
  holds = <Seen>(look: (reminders: TimedNotification[]) => Seen, expected: Seen) =>
    eventually(async () => assert.deepEqual(look(await this.reminders()), expected))

  holdsCount = (count: number) => this.holds(({ length }) => length, count)

  /** Waits until the reminders of a medicine, up to a day, are at these times. */
  remindsOf = (name: string, times: string[], lastDay = '9999') =>
    this.holds(
      (reminders) =>
        reminders
          .filter(
            ({ body, timestamp }) => body.includes(name) && dayIn(LONDON, timestamp) <= lastDay,
          )
          .map(({ timestamp }) => inLondon(timestamp)),
      times,
    )

  /** Waits until these notifications are on show, oldest first, and no others. */
  showsOnly = (...texts: string[]) =>
    eventually(async () => {
      const now = await this.page.evaluate(() => Date.now())
      const shown = (await this.reminders()).filter(({ timestamp }) => timestamp <= now)
      assert.deepEqual(
        shown.map(({ body }) => body),
        texts,
      )
    })

  pressBanner = (name: string) =>
    this.page.getByRole('region', { name: 'Notifications' }).getByRole('button', { name }).click()

  private send = (type: string, detail: unknown) =>
    this.page.evaluate((event) => dispatchEvent(new CustomEvent(event.type, event)), {
      type,
      detail,
    })

  openLink = (link: string) => this.send('link', link)
  clickPush = (additionalData: unknown) => this.send('push', additionalData)
}
