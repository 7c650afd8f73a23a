import { patients } from '@backend/accounts/patients'
import { Controls } from '@e2e/support/Controls'

/** The side menu's ways into the settings, and the screens behind them. */
export class SettingsPage extends Controls {
  field = (name: string) => this.page.getByLabel(name, { exact: true }).filter({ visible: true })
  heading = (name: string) => this.page.getByRole('heading', { name, exact: true })
  switch = (name: string, checked?: boolean) => this.page.getByRole('switch', { name, checked })
  back = () => this.button('Back').click()
  isAtList = () => this.heading('Account and settings').waitFor()

  async openFromMenu(row: string) {
    await this.button('Menu').click()
    await this.page.getByTestId('sideMenu').getByRole('button', { name: row, exact: true }).click()
  }

  async open(row: string) {
    await this.openFromMenu('My account')
    await this.button(row).click()
  }

  async chooseUnit(row: string, unit: string) {
    await this.button(new RegExp(`^${row}`)).click()
    await this.page.getByRole('menuitem', { name: unit }).click()
  }

  sheetCloses = () => this.page.getByRole('dialog').waitFor({ state: 'detached' })

  async choose(field: string | RegExp, choice: string) {
    await this.button(field).click()
    // Scrolling to a row of a sheet that is still below the screen would shift the whole page.
    await this.page.waitForFunction(() => {
      const row = document.querySelector('[role=dialog] [role=radio]')
      return row && row.getBoundingClientRect().bottom < innerHeight
    })
    await this.page.getByRole('radio', { name: choice }).click()
    await this.sheetCloses()
  }

  async passCheck(password = patients.demo.password) {
    await this.field('Password').fill(password)
    await this.button('View details').click()
  }
}
