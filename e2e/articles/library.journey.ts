import { library as all } from '@backend/articles/library'
import { journey } from '@e2e/support/journey'
import { Library } from './pages/Library'

const LIST = 'api/v1/articles'
const tagged = (...tags: string[]) =>
  all.filter((article) => article.tags.some((tag) => tags.includes(tag)))
const byMaya = all.filter(({ author }) => author === 'Maya Whitlock')

journey(
  'a reader pages through the library, combines tags, searches, and pages through an author',
  async ({ page }) => {
    const library = new Library(page)
    await library.open()
    await library.lists(all.slice(0, 10))
    await library.pagesThrough(all)

    await library.pressTag('NAUSEA')
    await library.pressTag('PAIN')
    await library.lists(tagged('NAUSEA', 'PAIN'))

    await library.searchField.click()
    await library.button('Done').waitFor()
    await library.pressTag('ALL')
    await library.button('Done').waitFor()
    await library.searchField.fill('porridge ')
    await library.button('Porridge three ways').waitFor()
    await library.searchField.fill('no such words')
    await page.getByText('No items found for').waitFor()

    await library.searchField.fill('maya')
    await library.button('Maya Whitlock').click()
    await library.pagesThrough(byMaya)
  },
  { signedInAs: 'empty' },
)

journey(
  'a failed page leaves no gap, and a slow answer does not bring an earlier filter back',
  async ({ page, control }) => {
    const library = new Library(page)
    await library.open()
    await library.card(all[0].header).waitFor()

    await control.fail({ path: LIST, status: 400, body: { msg: 'The library is busy' }, times: 1 })
    await library.scrollUntil(page.getByText('The library is busy'))
    await library.pagesThrough(all)

    await control.fail({ path: LIST, delay: 2000, times: 1 })
    const slowAnswer = page.waitForResponse(/tags=NAUSEA&search/)
    await library.pressTag('NAUSEA')
    await library.pressTag('FATIGUE')
    await (await slowAnswer).finished()
    await page.waitForTimeout(300)
    await library.lists(tagged('NAUSEA', 'FATIGUE'))
  },
  { signedInAs: 'empty' },
)
