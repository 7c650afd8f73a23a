/*
 * Takes a new medication through the wizard step by step. The methods act on whatever step is on
 * screen, so their order matters: begin stops at the question about cycles, takeInCycles or
 * takeRegularly answers it, remindAt fills in the times and moves to the last step, and finish
 * saves and waits for the wizard to go.
 */
import { Fields } from './Fields'

/** The way from the schedule through the search and the steps to a new medication. */
export class Wizard extends Fields {
  async openMenu(entry: 'AddMedicationButton' | 'LogAsRequiredButton') {
    await this.page.getByTestId('AddScheduleItemButton').click()
    await this.page.getByTestId(entry).click()
  }

  async find(name: string) {
    // The first four letters do for the search: Morphine is looked up as "morp" and then pressed
    // by its full name.
    await this.page.getByRole('searchbox').fill(name.slice(0, 4).toLowerCase())
    await this.press(name)
  }

  async enterDose(dose: string, unit = 'mg') {
    await this.type('Dosage', dose)
    await this.turnWheel('Unit', unit)
  }

  /** Leads to the question about cycles. */
  async begin(name: string, dose: string, unit?: string) {
    await this.openMenu('AddMedicationButton')
    await this.find(name)
    await this.enterDose(dose, unit)
    await this.next()
  }

  answerCycles = (name: 'Yes' | 'No') => this.page.getByRole('radio', { name }).click()

  async takeInCycles(kind: string) {
    await this.answerCycles('Yes')
    await this.choose('Type of cycle', kind)
  }

  async takeRegularly(frequency: string) {
    await this.answerCycles('No')
    await this.choose('Frequency', frequency)
  }

  /** Leads to the last step. */
  async remindAt(...times: string[]) {
    // This answer decides how many reminder fields the next step has.
    await this.choose('How many times a day?', String(times.length))
    await this.next()
    for (const [index, time] of times.entries()) await this.pick(`Reminder ${index + 1}`, time)
    await this.next()
  }

  next = () => this.press('Next')
  summarises = (answers: string) => this.shows(`You are adding ${answers}.`)
  hasClosed = () => this.page.getByTestId('medicationNavigation').waitFor({ state: 'detached' })

  async finish(button: 'Done' | 'Add' = 'Done') {
    await this.press(button)
    await this.hasClosed()
  }
}
