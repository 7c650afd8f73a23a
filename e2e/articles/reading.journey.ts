import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'

import { journey } from '@e2e/support/journey'
import { Library } from './pages/Library'

const CALM = 'Finding calm in one breath'
const SOUP = 'A warming carrot soup'
const GONE = 'Sorry, this article is no longer available'

const keptOnHome = (page: Page) =>
  page
    .getByTestId('suggested-articles')
    .getByRole('checkbox', { name: `Favourite: ${CALM}`, checked: true })

journey(
  'an article is read with its film and kept: the hearts agree everywhere, also after a restart',
  async ({ page, reopen }) => {
    const library = new Library(page)
    await library.open()
    await library.card(CALM).click()

    const play = page.getByRole('button', { name: 'Play video' })
    await play.scrollIntoViewIfNeeded()
    await play.getByRole('progressbar').waitFor({ state: 'detached' })
    await play.click()
    await play.waitFor({ state: 'detached' })
    const film = page.frameLocator('iframe').locator('video')
    assert.ok(await film.evaluate((video: HTMLVideoElement) => !video.paused || video.ended))

    await page.getByTestId('SaveArticle').click()
    await page.getByText('Article added to favourites').waitFor()
    assert.ok(await page.getByTestId('SaveArticle').isChecked())
    await page.getByTestId('backButtonWithBackground').click()
    await library.heart(CALM, true).waitFor()
    await library.pressTag('My favourites')
    await library.lists([{ header: CALM }])
    await page.getByTestId('HomeTab').click()
    await keptOnHome(page).waitFor()

    const restarted = await reopen()
    await keptOnHome(restarted).waitFor()
    const again = new Library(restarted)
    await again.open()
    await again.lists([{ header: CALM }])
    await again.heart(CALM, true).waitFor()
  },
  { signedInAs: 'empty' },
)

journey(
  'a removed article says so and leaves the list; a link opens only an article that is there',
  async ({ page, control, reopen }) => {
    const library = new Library(page)
    await library.open()
    await library.card(SOUP).waitFor()
    await control.send('DELETE', 'articles/2')
    await library.card(SOUP).click()
    await page.getByText(GONE).waitFor()
    await library.card(SOUP).waitFor({ state: 'detached' })

    const linked = await reopen('?link=ostiva://article/7')
    await linked.getByTestId('articleHeader').getByText(CALM).waitFor()

    const misled = await reopen('?link=ostiva://article/2')
    await misled.getByText(GONE).waitFor()
    assert.equal(await misled.getByTestId('singleArticleView').count(), 0)
  },
  { signedInAs: 'empty' },
)
