import type { Page } from 'playwright-core'

import type { DailyLogClass } from '@/tracking/log/types'
import { steady } from '@e2e/support/steady'

/** The home screen. */
export class Home {
  constructor(private readonly page: Page) {}

  tab = () => this.page.getByTestId('HomeTab')
  list = () => this.page.getByTestId('homeScreen')
  card = (name: string | RegExp) => this.list().getByRole('button', { name })
  logCard = (logClass: DailyLogClass) => this.page.getByTestId(`dailyLogListItem_${logClass}`)
  greets = (name: string) => this.page.getByRole('heading', { name }).waitFor()
  scrollTo = (top: number) => this.list().evaluate((list, to) => void (list.scrollTop = to), top)

  scrolledTo = () => this.list().evaluate((list) => list.scrollTop)

  /** Waits until what unfolds has its whole height. */
  unfolded = () => steady(() => this.list().evaluate((list) => list.scrollHeight))

  async open() {
    await this.tab().click()
    await this.card('Track your well-being').waitFor()
    return this
  }
}
