import type { DailyLogClass } from '@/tracking/log/types'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { Controls } from '@e2e/support/Controls'
import { readMessage } from '@e2e/support/journey'
import { DailyLog } from './DailyLog'

/** The forms and the day lists of temperature, weight, sleep and blood pressure. */
export class VitalSigns extends Controls {
  readonly dailyLog = new DailyLog(this.page)

  open = (logClass: DailyLogClass) => this.dailyLog.row(logClass).click()
  backToLogs = () => this.page.getByRole('link', { name: 'Back to My Logs' }).click()
  listed = (text: RegExp) => this.page.getByRole('listitem').filter({ hasText: text }).waitFor()
  input = (testId: string) => this.page.getByTestId(testId)
  temperature = () => this.input('nullTextInput')

  async isRefused(words: string | RegExp) {
    await this.shows(words)
    await readMessage(this.page)
  }

  async answer(button: string) {
    await this.press(button)
    await this.page.getByRole('dialog').waitFor({ state: 'detached' })
  }

  /** Keeps a finger on plus until the field shows a reading that fits. */
  async holdPlusUntil(reading: RegExp) {
    await this.button('Increase').hover()
    await this.page.mouse.down()
    while (!reading.test(await this.temperature().inputValue())) await this.page.waitForTimeout(50)
    await this.page.mouse.up()
  }

  async changeUnit(row: string, unit: string) {
    await this.page.getByRole('link', { name: 'unit in Settings' }).click()
    await new SettingsPage(this.page).chooseUnit(row, unit)
    await this.press('Back')
  }
}
