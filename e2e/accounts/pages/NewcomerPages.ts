import type { Control } from '@e2e/support/Control'
import { Controls } from '@e2e/support/Controls'

export const ann = {
  firstName: 'Ann',
  lastName: 'Lee',
  // The backend keeps addresses in small letters.
  email: 'Ann.Lee@Example.org',
  keptEmail: 'ann.lee@example.org',
  password: 'Better2remember!',
  phone: '7400 123456',
}

/** The screens between the greeting and the new account's first sight of the app. */
export class NewcomerPages extends Controls {
  field = (name: string) => this.page.getByLabel(name, { exact: true })

  async skipPages() {
    await this.button('Create account').click()
    await this.button('Skip').click()
  }

  async chooseRoleAndCountry(role: RegExp, country: string) {
    await this.button(/Don't have a code/).click()
    await this.button(role).click()
    await this.page.getByRole('radio', { name: country }).click()
    await this.button('Next').click()
  }

  async fillAccount({ firstName, lastName, email, password } = ann) {
    await this.field('First Name').fill(firstName)
    await this.field('Last Name').fill(lastName)
    await this.field('Email').fill(email)
    await this.field('Password').fill(password)
    await this.field('Confirm password').fill(password)
    await this.page.getByRole('checkbox', { name: /18 years/ }).click()
    await this.page.getByRole('checkbox', { name: /Privacy policy/ }).click()
    await this.button('Accept').click()
  }

  async createAccount() {
    await this.fillAccount()
    await this.button('Create account').click()
  }

  async confirmPhone(control: Control, phone = ann.phone) {
    await this.field('Mobile number').fill(phone)
    await this.button('Send code').click()
    await this.confirmCode(control)
  }

  async confirmCode(control: Control) {
    await this.page.getByText('Enter the 4-digit code').waitFor()
    await this.field('Type code').fill(await control.code(ann.keptEmail))
    await this.button('Confirm').click()
  }

  async giveDiagnosis() {
    await this.button(/Type of cancer/).click()
    await this.page.getByRole('checkbox', { name: 'Lung' }).click()
    await this.button('Select').click()
    await this.pick(this.button(/Date of birth/), '1980-07-31')
    await this.button('Continue').click()
  }
}
