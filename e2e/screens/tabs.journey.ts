import { tour } from './support/tour'

tour('the five tabs', async ({ page, look }) => {
  await look('home', page.getByTestId('homeScreen'))
  for (const tab of ['Schedule', 'Track', 'Reports', 'Articles']) {
    await page.getByTestId(`${tab}Tab`).click()
    await look(tab, page.getByTestId(`${tab}Tab`).and(page.locator('[aria-selected=true]')))
  }
})
