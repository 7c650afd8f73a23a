import type { Page } from 'playwright-core'

import type { OfferedFlow } from '@/chatbot/types'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { readMessage } from '@e2e/support/journey'

/** The chat screen, and the ways to it: the bubble on the home screen and the saved chats. */
export class Chat {
  constructor(private readonly page: Page) {}

  dot = () => this.page.getByTestId('chatbot-pulsing-dot')
  bubble = () => this.page.getByTestId('chatBubble')
  teaser = (hasText?: string | RegExp) =>
    this.page.getByTestId('bad-symptom-bubble').filter({ hasText })
  saved = (flow: OfferedFlow) => this.page.getByTestId(`savedChat-${flow}`)
  openSavedChats = () => new SettingsPage(this.page).openFromMenu('Saved chats')

  screen = () => this.page.getByTestId('chatbotScreen')
  text = (text: string | RegExp) => this.screen().getByText(text)
  says = (text: string | RegExp) => this.text(text).last().waitFor()
  options = (name: string) => this.screen().getByRole('button', { name, exact: true })
  /** Of several options of that name, the one of the latest step. */
  reply = (name: string) => this.options(name).last().click()
  /** Whether all replies can be read without a scroll to the side. */
  showsRepliesWhole = () =>
    this.screen()
      .getByRole('button')
      .evaluateAll((buttons) =>
        buttons.every((button) => button.getBoundingClientRect().right < innerWidth),
      )
  write = (text: string) => this.page.getByTestId('chatbotQuestionTextfield').fill(text)
  isLeft = () => this.screen().waitFor({ state: 'detached' })

  /** Gives the conversation time to scroll, and finds the text in the upper half of the window. */
  async restsAt(text: string) {
    await readMessage(this.page)
    await this.page.waitForFunction(
      (element) => {
        const { top } = element!.getBoundingClientRect()
        return top > 0 && top < innerHeight / 2
      },
      await this.text(text).elementHandle(),
    )
  }

  /** From any tab. */
  async openFromTeaser(text: string | RegExp) {
    await this.dot().waitFor()
    await this.page.getByTestId('HomeTab').click()
    await this.teaser(text).click()
  }

  async close() {
    await this.options('Close').click()
    await this.isLeft()
  }
}
