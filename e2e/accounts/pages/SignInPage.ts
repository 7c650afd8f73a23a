import type { Page } from 'playwright-core'

import { createDemoPatient } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'

export const demo = createDemoPatient()

export class SignInPage {
  constructor(private readonly page: Page) {}

  email = () => this.page.getByLabel('Email', { exact: true })
  password = () => this.page.getByLabel('Password', { exact: true })
  continue = () => this.page.getByRole('button', { name: 'Continue' })

  async submit(email: string, password: string) {
    await this.email().fill(email)
    await this.password().fill(password)
    await this.continue().click()
  }
}

export async function requestCode(page: Page) {
  await page.getByRole('button', { name: 'Send code' }).click()
  await page.getByText('Enter the 4-digit code').waitFor()
}

export async function confirmCode(page: Page, code: string) {
  await page.getByLabel('Type code').fill(code)
  await page.getByRole('button', { name: 'Confirm' }).click()
}

/** From the right password through the one-time code. */
export async function enterCode(page: Page, control: Control) {
  await requestCode(page)
  await confirmCode(page, await control.code(demo.record.email))
}

/** From the right password into the app. */
export async function enterApp(page: Page, control: Control) {
  await enterCode(page, control)
  await page.getByTestId('HomeTab').waitFor()
}

/** The whole way from the sign-in screen into the app. */
export async function signIn(page: Page, control: Control) {
  await new SignInPage(page).submit(demo.record.email, demo.password)
  await enterApp(page, control)
}

export async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByRole('button', { name: 'Sign out' }).click()
  await new SignInPage(page).continue().waitFor()
}
