import { patients } from '@backend/accounts/patients'
import { Library } from '@e2e/articles/pages/Library'
import { CoursesPage } from '@e2e/courses/pages/CoursesPage'
import { seedProgress } from '@e2e/courses/storedProgress'
import { failureOn, retry } from './support/retry'
import { tour } from './support/tour'

const CALM = 'Finding calm in one breath'

tour('articles', async (given) => {
  const { page, look, untroubled, isTroubled } = given
  const library = new Library(page)
  const failure = failureOn(page)
  await library.open()
  await look('library', isTroubled ? failure : library.card(CALM))
  await retry(given)
  await untroubled(() => library.card(CALM).click())
  await look('article', page.getByTestId('singleArticleView'))
  await page.getByTestId('backButtonWithBackground').click()

  await library.searchField.click()
  await look('search', library.button('Done'))
  const answered = isTroubled ? failure.waitFor() : page.waitForResponse(/articles.*walk/)
  await library.searchField.fill('walk')
  await answered
  await look('found', library.button('Done'))
  await library.searchField.fill('')
  await library.button('Done').click()

  for (const tag of ['My favourites', 'LAST READ']) {
    await library.pressTag(tag)
    await look(tag, library.searchField)
  }
})

const progress = { 'SLEEP-COURSE': 2, 'CALM-COURSE': 11 }

tour(
  'courses',
  async (given) => {
    const { page, look, untroubled, isTroubled } = given
    const failure = failureOn(page)
    const courses = new CoursesPage(page)
    const dialog = page.getByRole('dialog')
    const answer = async (name: string, button: string) => {
      await look(name, dialog)
      await dialog.getByRole('button', { name: button, exact: true }).click()
      await dialog.waitFor({ state: 'detached' })
    }

    await courses.openAll()
    await look('all', isTroubled ? failure : courses.card('Moving gently'))
    await retry(given)
    await courses.card('Moving gently').click()
    await answer('one too many', 'Gotcha')
    await courses.askToStop('Sleep better')
    await answer('stopping', 'Close')

    await untroubled(() => courses.card('Twelve days of calm').click())
    await look('a step', courses.heading('Taking it with you'))
    await untroubled(() => courses.finish('Taking it with you'))
    await answer('a finished course', 'Close')
    await courses.card('Twelve days of calm').click()
    await look('its steps', isTroubled ? failure : courses.stepRows())
    await courses.button('Back').click()

    await untroubled(() => courses.card('Moving gently').click())
    await look('an introduction', courses.heading('At your own pace'))
    await untroubled(async () => {
      await courses.finish('At your own pace', 'Start the course')
      await courses.finish('Start in your chair')
    })
    await answer('a finished step', 'OK')
  },
  {
    async prepare(control) {
      for (const { email } of [patients.demo, patients.empty]) {
        await seedProgress(progress, email)(control)
      }
    },
  },
)
