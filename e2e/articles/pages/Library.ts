import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'

const ATTEMPTS = 100

/** The Articles tab. */
export class Library {
  constructor(private readonly page: Page) {}

  private get screen() {
    return this.page.getByTestId('articlesListView')
  }

  get searchField() {
    return this.screen.getByRole('searchbox')
  }

  open = () => this.page.getByTestId('ArticlesTab').click()
  card = (header: string) => this.screen.getByTestId(`article-${header}`)
  heart = (header: string, checked: boolean) =>
    this.screen.getByRole('checkbox', { name: `Favourite: ${header}`, checked })
  button = (name: string) => this.screen.getByRole('button', { name, exact: true })

  async pressTag(name: string) {
    const tag = this.screen.getByRole('checkbox', { name, exact: true })
    // The tag row and the search each have the tags, and one fades as the other comes.
    await tag.nth(1).waitFor({ state: 'detached' })
    await tag.click()
  }

  private headers = () =>
    this.screen
      .getByTestId(/^article-/)
      .evaluateAll((cards) => cards.map((card) => card.dataset.testid!.replace('article-', '')))

  /** Scrolls down as far as the list reaches by now. */
  async scrollOn() {
    const list = this.screen.getByTestId('articlesList')
    for (const share of [0.1, 1]) {
      await list.evaluate(
        (element, part) => (element.scrollTop = element.scrollHeight * part),
        share,
      )
      await this.page.waitForTimeout(150)
    }
  }

  /** Watches while it scrolls, so that what shows only for a moment is not missed. */
  async scrollUntil(sign: Locator) {
    const shown = sign.waitFor().then(() => true)
    let isShown = false
    while (!isShown) isShown = await Promise.race([shown, this.scrollOn().then(() => false)])
  }

  /** Waits until just these articles are listed, in this order. */
  async lists(articles: { header: string }[], meanwhile = () => this.page.waitForTimeout(100)) {
    const expected = articles.map(({ header }) => header)
    for (let attempt = 0; attempt < ATTEMPTS; attempt += 1) {
      if (String(await this.headers()) === String(expected)) return
      await meanwhile()
    }
    assert.deepEqual(await this.headers(), expected)
  }

  pagesThrough = (articles: { header: string }[]) => this.lists(articles, () => this.scrollOn())
}
