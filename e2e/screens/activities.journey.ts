import { Activities } from '@e2e/tracking/pages/Activities'
import { ConnectedDevices } from '@e2e/tracking/pages/ConnectedDevices'
import { failureOn } from './support/retry'
import { tour } from './support/tour'

tour('activities and steps', async ({ page, control, look, untroubled, isTroubled }) => {
  const activities = await new Activities(page).open()
  await look('offer', page.getByTestId('AllowActivityPermission'))
  await page.getByTestId('SkipActivityPermission').click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await look('day', activities.stepsCard())
  await activities.add()
  await look('choice', activities.offered())

  await activities.search().fill('steps')
  await activities.choose('Steps')
  const steps = page.getByRole('textbox', { name: 'Other steps' })
  await look('steps', isTroubled ? failureOn(page) : steps)
  await activities.cancel()
  await activities.choose('Gardening')
  await page.getByPlaceholder('Notes (optional)').fill('Dead-headed the roses')
  await look('activity', page.getByRole('textbox', { name: 'Mins' }))
  await untroubled(activities.save)
  await look('day with a new log', page.getByText('Dead-headed the roses'))

  await activities.stepsCard().click()
  await look('sources', page.getByRole('switch'))
  await untroubled(async () => {
    await control.fail({ path: 'fitbit/token', status: 400, times: 1 })
    await new ConnectedDevices(page).answerFitbit('Allow')
    await page.getByText('Fitbit disconnected').waitFor()
  })
  await look('refusal of Fitbit', page.getByText('Fitbit disconnected'))
})
