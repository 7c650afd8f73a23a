import { Controls } from '@e2e/support/Controls'
import { DailyLog } from './DailyLog'

/** The steps and activities of a day, with the picker and the forms that it leads to. */
export class Activities extends Controls {
  async open() {
    const log = await new DailyLog(this.page).open()
    await log.row('ACTIVITY').click()
    return this
  }

  stepsCard = (text: RegExp = /^(No steps recorded|[\d,]+ steps?|–) /) => this.button(text)
  /** The day that the list or the form names. */
  isOf = (day: string) => this.page.getByText(day).filter({ visible: true }).waitFor()
  add = () => this.button('Add an activity').click()
  search = () => this.page.getByTestId('searchActivityInput')
  offered = () => this.page.getByTestId('listOfActivities').getByRole('button')
  choose = (name: string) => this.button(name).first().click()
  save = () => this.button('Save and continue').click()
  cancel = () => this.button('Cancel').click()
}
