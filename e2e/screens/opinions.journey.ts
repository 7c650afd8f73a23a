import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { askForFeedback, askForRating, oneStepFromTheEnd } from './support/opinions'
import { tour } from './support/tour'

const WEEK = 7 * 24 * 60 * 60 * 1000

tour(
  'how the app is liked',
  async ({ page, clock, look, reach }) => {
    const { button, field } = new SettingsPage(page)
    await reach('rating', button('Yes, sure!'), () => askForRating(page))
    await button('No').click()
    await look('what could be better', field('Feedback'))
    await page.getByTestId('inAppReview_ModalCloseButton').click()

    await reach('satisfaction', page.getByTestId('CSAT'), async () => {
      await clock.advance(WEEK)
      await page.getByTestId('HomeTab').click()
    })
    await page.getByTestId('ratingGrade_5').click()
    await button('Submit').click()
    await look('thanks', button('Close'))
  },
  { stored: { reviewPrompt: { appLaunchCount: 5 } } },
)

tour(
  'feedback on a course',
  async ({ page, reach }) => {
    const { button, field } = new SettingsPage(page)
    await reach('form', button('Submit'), () => askForFeedback(page))
    await field('Help us improve the app for you!').fill('It helped me to sleep.')
    await reach('thanks', button('Go to Home'), () => button('Submit').click())
  },
  { prepare: oneStepFromTheEnd },
)
