import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { saveSafely } from './support/forms'

saveSafely({
  'a new appointment': {
    request: ['POST', '/appointments'],
    async fill({ page }) {
      const manage = await ManageSchedule.open(page)
      await manage.press('Add appointment')
      await manage.chooseType('Blood test')
      await manage.press('Add more details')
      await page.getByLabel('With whom?').fill('Dr Anand')
      return { save: manage.button('Add and continue'), kept: page.getByLabel('With whom?') }
    },
  },
})
