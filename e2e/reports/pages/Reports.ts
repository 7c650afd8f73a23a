import { strict as assert } from 'node:assert'
import type { Locator } from 'playwright-core'

import { Controls } from '@e2e/support/Controls'
import { eventually } from '@e2e/support/eventually'

const wordsOf = async (part: Locator) => (await part.innerText()).replace(/\s+/g, ' ').trim()

/** The Reports tab: its home, the period above it and the report of a day. */
export class Reports extends Controls {
  async open() {
    await this.page.getByTestId('ReportsTab').click()
    await this.cards().waitFor()
    return this
  }

  cards = () => this.page.getByTestId('reportsScrollView')
  dailyReport = () => this.page.getByTestId('dailyReport')
  day = (day: string) => this.page.getByTestId(`day-${day}`)

  heading = (name: string) => this.page.getByRole('heading', { name, exact: true })

  /** The beginning of the period, whichever day it shows. */
  firstDay = () => this.pickerField('First day').filter({ visible: true })

  /** One end of the period, by the day that it shows: "03 Jun 2026". */
  field = (shown: string) =>
    this.page.getByRole('button', { name: `day, ${shown}` }).filter({ visible: true })

  moveField = (shown: string, day: string) => this.pick(this.field(shown), day)

  /** Each passage stands in this part of the screen, however its lines are broken. */
  reads = (part: Locator, ...passages: string[]) =>
    eventually(async () => {
      const words = await wordsOf(part)
      for (const passage of passages) assert.ok(words.includes(passage), `"${passage}" in ${words}`)
    })

  /** The days of the month on show whose circles are filled with this colour. */
  daysFilledWith = (color: string) =>
    this.page
      .getByTestId(/^day-/)
      .evaluateAll(
        (days, wanted) =>
          days
            .filter((day) =>
              [...day.children].some((part) => getComputedStyle(part).backgroundColor === wanted),
            )
            .map((day) => Number(day.textContent)),
        color,
      )

  async openDay(day: string, title: string) {
    await this.day(day).click()
    await this.heading(title).waitFor()
  }

  /** Keeps back the answers to matching requests, until the function that it gives is called. */
  async holdAnswers(address: RegExp) {
    const held: (() => Promise<unknown>)[] = []
    await this.page.route(address, async (route) => {
      const response = await route.fetch()
      held.push(() => route.fulfill({ response }))
    })
    return async () => {
      assert.ok(held.length > 0, `Nothing was asked of ${address}`)
      await Promise.all(held.map((answer) => answer()))
      await this.page.unroute(address)
      await this.page.waitForTimeout(300)
    }
  }
}
