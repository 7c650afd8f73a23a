/*
 * Opens a medicine for editing from one of its doses on the schedule, changes its reminders and
 * saves it.
 */
import { Fields } from './Fields'

export class MedicationForm extends Fields {
  /** By the log of its dose on the day that the schedule shows. */
  async open(name: string) {
    await this.page.getByTestId('scheduleContainer').getByRole('button', { name }).first().click()
    await this.page.getByText('Edit medication').click()
    await this.page.getByTestId('MedicationAddView').waitFor()
  }

  reminder = (index: number) => this.page.getByTestId('reminderTimeField').nth(index)

  /**
   * Save leads to a confirmation, where an expected outcome is read first. That closes even when
   * the saving then fails.
   */
  async save(outcome = '') {
    await this.press('Save')
    if (outcome) await this.shows(outcome)
    const confirm = this.page.getByTestId('saveNewEditsButton')
    await confirm.click()
    await confirm.waitFor({ state: 'detached' })
  }

  hasClosed = () => this.page.getByTestId('MedicationAddView').waitFor({ state: 'detached' })
}
