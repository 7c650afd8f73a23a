import type { Page } from 'playwright-core'

import { Activities } from './Activities'

type Source = 'Apple Health Kit' | 'FitBit'

/** The switches of the sources of steps. */
export class ConnectedDevices {
  constructor(private readonly page: Page) {}

  async open() {
    await (await new Activities(this.page).open()).stepsCard().click()
    return this
  }

  toggle = (name: Source) => this.page.getByRole('switch', { name }).click()
  shows = (name: Source, checked: boolean) =>
    this.page.getByRole('switch', { name, checked }).waitFor()

  /** Turns Fitbit on, and answers the question of its page. */
  async answerFitbit(answer: 'Allow' | 'Deny') {
    await this.toggle('FitBit')
    await this.page.getByRole('link', { name: answer }).click()
  }
}
