import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

const options = { settings: { SHOWCASE: 'markdown' } }

journey(
  'a text of the care team keeps every word, and opens only links that are safe',
  async ({ page, context }) => {
    await page.getByText('Do not take ibuprofen today, and drink water & rest.').waitFor()
    await page.getByText('Note from St Mary’s {{trial}}:').waitFor()
    await page.getByText('In 4, hold 7, out 8', { exact: true }).waitFor()

    await context.route('https://example.org/**', (route) => route.fulfill({ body: 'The guide' }))
    const opened = context.waitForEvent('page')
    await page.getByRole('link', { name: 'Read the whole guide' }).press('Enter')
    assert.equal((await opened).url(), 'https://example.org/guide?a=1&b=2')
    await page.getByText('Link: opened').waitFor()

    await page.getByRole('link', { name: 'run this' }).click()
    await page.getByText('Link: not opened').waitFor()
    await page.getByRole('link', { name: 'link', exact: true }).click()
    await page.getByText('Link: guide').waitFor()
  },
  options,
)

journey(
  'a link to a film is a player: its cover goes while the film plays, and comes back at the end',
  async ({ page }) => {
    const play = page.getByRole('button', { name: 'Play video' })
    const film = page.frameLocator('iframe').locator('video')

    await play.scrollIntoViewIfNeeded()
    await play.getByRole('progressbar').waitFor({ state: 'detached' })
    await play.click()
    await play.waitFor({ state: 'detached' })
    assert.equal(await film.evaluate((video: HTMLVideoElement) => video.paused), false)
    await play.waitFor()
    assert.equal(await film.evaluate((video: HTMLVideoElement) => video.ended), true)
  },
  options,
)
