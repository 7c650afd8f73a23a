/*
 * Turns invitations, consent and programme pages into steps that a journey can call. The locators
 * are functions, looked up afresh at each use, and the methods join them in the order of the
 * screens.
 */
import type { Programme } from '@backend/programmes/programmes'
import { Controls } from '@e2e/support/Controls'

/** An invitation, its consent, and the pages of a programme. */
export class Programmes extends Controls {
  text = (text: string | RegExp) => this.page.getByText(text).filter({ visible: true })
  card = ({ programId }: Programme) => this.page.getByTestId(`project_${programId}`)
  details = () => this.page.getByTestId('ProgramDetailsScreen')
  invitation = ({ name }: Programme) => this.page.getByRole('dialog').getByTestId(name)
  confirmation = () => this.page.getByRole('checkbox', { name: /I confirm I have read/ })
  putOffInvitation = () => this.page.getByTestId('SuccessInviteCodeModal_ModalCloseButton').click()

  async enterCode(code: string) {
    await this.type('Invite Code', code)
    await this.button('Continue').click()
  }

  async readConsentOf(programme: Programme) {
    // With several invitations waiting, this makes sure that "Next" belongs to the expected
    // programme.
    await this.invitation(programme).waitFor()
    await this.button('Next').click()
    await this.confirmation().waitFor()
  }

  async participate() {
    // A click toggles the box, so it must be unticked beforehand.
    await this.confirmation().click()
    await this.button('Participate').click()
  }

  async decline() {
    await this.button('Decline participation').click()
    await this.page.getByTestId(/DeclineButton/).click()
  }
}
