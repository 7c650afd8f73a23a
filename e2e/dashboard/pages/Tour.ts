import type { Page } from 'playwright-core'

const tabsInTurn = ['Schedule', 'Track', 'Reports', 'Articles', 'Home']

/** The coach mark on show. */
export class Tour {
  constructor(private readonly page: Page) {}

  message = () => this.page.getByTestId('tutorialMessage')

  /** Playwright's own click scrolls the whole screen sideways while a spinner covers the button. */
  async press(name: string) {
    const button = this.message().getByRole('button', { name })
    await this.page.waitForFunction(
      (element) => {
        const { x, y, width, height } = element!.getBoundingClientRect()
        return element!.contains(document.elementFromPoint(x + width / 2, y + height / 2))
      },
      await button.elementHandle(),
    )
    await button.dispatchEvent('click')
  }

  /** Waits for a step on its tab, until all of its message has slid into the window. */
  async shows(step: number, tab: string) {
    await this.message()
      .getByRole('heading', { name: `Step ${step}` })
      .waitFor()
    await this.page.locator(`[data-testid="${tab}Tab"][aria-selected="true"]`).waitFor()
    await this.page.waitForFunction(
      (message) => {
        const { left, right, top } = message!.getBoundingClientRect()
        return left > 0 && top > 0 && right < innerWidth
      },
      await this.message().elementHandle(),
    )
  }

  /** From the first step to the end. */
  async walk() {
    for (const [index, tab] of tabsInTurn.entries()) {
      await this.shows(index + 1, tab)
      await this.press(tab === 'Home' ? 'Finish tour' : 'Next')
    }
    await this.message().waitFor({ state: 'detached' })
  }
}
