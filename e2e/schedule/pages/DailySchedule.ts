import type { Page } from 'playwright-core'

import type { CardState } from '@/schedule/daily/cards/cardState'
import { Controls } from '@e2e/support/Controls'

export const ALERT = 'rgb(217, 57, 18)'

/** The day's list, its strip of days, and the modals that its cards open. */
export class DailySchedule extends Controls {
  static async open(page: Page) {
    await page.getByTestId('ScheduleTab').click()
    const schedule = new DailySchedule(page)
    await schedule.restsOn('Today')
    return schedule
  }

  day = (day: string) => this.page.getByTestId(`mycare-date-${day}`)
  list = () => this.page.getByTestId('scheduleContainer')
  /** The card of a dose; "logged" is one that is still open. */
  dose = (name: string, state: CardState) =>
    this.page.getByTestId(`details-medication-${name}-status_${state}`)
  card = (name: string | RegExp) => this.list().getByRole('button', { name })

  updateSign = () => this.page.getByTestId('buildCarePlanView').getByRole('status')

  timeField = () => this.page.getByTestId('LogMedicationTimeField')

  /** What the field of the time says. */
  reads = (time: string) =>
    this.page.getByRole('button', { name: `Time it was taken, ${time}`, exact: true }).waitFor()

  pickTime = (time: string) => this.pick(this.timeField(), time)

  marksAsMissed = (day: string) =>
    this.page.waitForFunction(
      ([id, alert]) =>
        [...document.querySelectorAll(`[data-testid="${id}"] *`)].some(
          (text) => getComputedStyle(text).color === alert,
        ),
      [`mycare-date-${day}`, ALERT],
    )

  /** Towards the past for a positive number. As with a finger, the strip hears of the first move at once. */
  swipe = (days: number) =>
    this.page.getByTestId('mycareDaysList').evaluate(async (strip, by) => {
      const isHeard = new Promise((resolve) =>
        strip.addEventListener('scroll', resolve, { once: true }),
      )
      strip.scrollBy(1, 0)
      await isHeard
      strip.scrollBy(by - 1, 0)
    }, days * 80)

  /** Waits until the day that reads so stands in the middle of the strip: "Today", "Mon15Jun". */
  restsOn = (text: string) =>
    this.page.waitForFunction((wanted) => {
      const strip = document.querySelector('[data-testid="mycareDaysList"]')
      const days = [...(strip?.querySelectorAll('button') ?? [])]
      const day = days.find(({ textContent }) => textContent.startsWith(wanted))
      if (!strip || !day) return false
      const [middle, place] = [strip, day]
        .map((element) => element.getBoundingClientRect())
        .map(({ left, right }) => (left + right) / 2)
      return middle > 0 && Math.abs(middle - place) < 1.5
    }, text)
}
