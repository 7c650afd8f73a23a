import type { Page } from 'playwright-core'

import type { DailyLogClass } from '@/tracking/log/types'

const STRIP_OPENING = 400

/** The first screen of the Track tab. */
export class DailyLog {
  constructor(private readonly page: Page) {}

  async open() {
    await this.page.getByTestId('TrackTab').click()
    await this.row('SYMPTOMS').waitFor()
    // A moment after it is laid out the strip goes to today, undoing a press quicker than any hand.
    await this.page.evaluate((time) => new Promise((done) => setTimeout(done, time)), STRIP_OPENING)
    return this
  }

  row = (logClass: DailyLogClass) => this.page.getByTestId(`logListItem_${logClass}`)
  /** Waits until a row tells this. */
  shows = (logClass: DailyLogClass, text: string) =>
    this.row(logClass).getByText(text, { exact: true }).waitFor()
  rowTexts = () => this.page.getByTestId(/^logListItem_/).allInnerTexts()

  chooseDay = (day: string) => this.page.getByTestId(`track-date-${day}`).click()
  customise = () => this.page.getByRole('button', { name: 'Choose what to track' }).click()
}
