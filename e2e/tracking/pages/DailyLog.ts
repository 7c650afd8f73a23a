import type { Page } from 'playwright-core'

import type { DailyLogClass } from '@/tracking/log/types'

/** The first screen of the Track tab. */
export class DailyLog {
  constructor(private readonly page: Page) {}

  async open() {
    await this.page.getByTestId('TrackTab').click()
    await this.row('SYMPTOMS').waitFor()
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
