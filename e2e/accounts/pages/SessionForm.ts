import type { Page } from 'playwright-core'

/** The form over the screen of a user whose session can't be renewed without the password. */
export class SessionForm {
  constructor(private readonly page: Page) {}

  title = () => this.page.getByText('Session has expired!')
  signOut = () => this.page.getByRole('dialog').getByRole('button', { name: 'Sign out' })

  async submit(password: string) {
    await this.page.getByLabel('Password', { exact: true }).fill(password)
    await this.page.getByRole('button', { name: 'Refresh session' }).click()
  }
}
