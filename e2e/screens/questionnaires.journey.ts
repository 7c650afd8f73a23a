import type { Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { weeklyCheckIn } from '@backend/questionnaires/specs'
import { CustomQuestionnaire } from '@e2e/questionnaires/pages/CustomQuestionnaire'
import { StandardQuestionnaire } from '@e2e/questionnaires/pages/StandardQuestionnaire'
import { carePlan } from '@e2e/schedule/carePlan'
import { tour } from './support/tour'
import type { Tour } from './support/tour'

const push = (page: Page, detail: object) =>
  page.evaluate((given) => dispatchEvent(new CustomEvent('push', { detail: given })), detail)

async function seeBeginning({ page, look }: Tour, name: string, steps: StandardQuestionnaire) {
  await look(`${name}, taking part`, page.getByRole('button', { name: 'Participate' }))
  await steps.press('Participate')
  await look(`${name}, welcome`, page.getByRole('button', { name: 'Start', exact: true }))
  await steps.press('Start')
  await steps.option(2).click()
  await look(`${name}, question`, steps.option(2))
}

async function seeEndOfEQ5D({ page, look, reach, untroubled }: Tour, steps: StandardQuestionnaire) {
  await reach('about the scale', page.getByText('You will see a scale'), async () => {
    for (const number of [1, 2, 3, 4, 5]) await steps.answer(`${number}/6`, 2)
  })
  await reach('scale', page.getByRole('slider'), async () => {
    await steps.press('Next')
    await steps.touchScale()
  })

  // The thanks leave by themselves, so they are looked out for from the start.
  const thanks = page
    .getByRole('dialog')
    .getByText(/^Thank you/)
    .first()
  await Promise.all([
    look('thanks', thanks),
    untroubled(() => Promise.all([thanks.waitFor(), steps.press('Submit')])),
  ])
}

tour(
  'the standard questionnaires',
  async (stops) => {
    const { page, look, untroubled } = stops
    for (const name of ['FACT-G', 'BN-20', 'QLQ-C30']) {
      const steps = await StandardQuestionnaire.openFromSchedule(page, name)
      await seeBeginning(stops, name, steps)
      if (name === 'QLQ-C30') {
        await untroubled(async () => {
          for (const number of [1, 2, 3, 4, 5]) await steps.answer(`${number}/30`, 2)
          await steps.option(1).waitFor({ state: 'detached' })
        })
        await look('between questions', page.getByRole('button', { name: 'Next' }))
      }
      await page.keyboard.press('Escape')
      await look('leaving', page.getByText('Quit anyway'))
      await page.getByText('Quit anyway').click()
    }
    const steps = await StandardQuestionnaire.openFromSchedule(page, 'EQ-5D')
    await seeBeginning(stops, 'EQ-5D', steps)
    await seeEndOfEQ5D(stops, steps)
  },
  {
    async prepare(control) {
      const date = '2026-06-17'
      await carePlan(control).addQuestionnaire({ date })
      for (const { email } of [patients.demo, patients.empty]) {
        for (const questionnaireType of ['FACTG', 'BN20', 'QLQC30']) {
          await carePlan(control, email).addQuestionnaire({ questionnaireType, date })
        }
      }
    },
  },
)

tour('the questionnaires that a push opens', async (stops) => {
  const { page } = stops
  const steps = StandardQuestionnaire.inModal(page)
  await page.getByTestId('homeScreen').waitFor()
  await push(page, { BN20Modal: true })
  await seeBeginning(stops, 'BN-20', steps)
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await push(page, { EQ5DModal: true })
  await seeBeginning(stops, 'EQ-5D', steps)
  await seeEndOfEQ5D(stops, steps)
})

tour(
  'a custom questionnaire',
  async ({ page, look, reach, untroubled }) => {
    const form = new CustomQuestionnaire(page)
    const answers: Record<string, () => Promise<unknown>> = {
      choice: () => form.option('Much less').click(),
      multipleStringChoice: () => form.box('Pain').click(),
      range: form.slideToTop,
      freeText: () => form.text().fill('My feet tingle.'),
    }
    await reach('welcome', form.button('Start'), () => form.openFromSchedule(weeklyCheckIn.title))
    await form.press('Start')
    for (const { type, title } of weeklyCheckIn.questions) {
      await form.asks(title)
      await answers[type]?.()
      const question = page.getByRole('heading', { name: title })
      await look(type, question)
      await untroubled(() => form.press('Next').then(() => question.waitFor({ state: 'hidden' })))
    }
    await look('thanks', form.button('Done'))
  },
  {
    prepare: (control) =>
      carePlan(control).addQuestionnaire({
        questionnaireType: weeklyCheckIn.title,
        questionnaireTypeId: weeklyCheckIn.id,
        date: '2026-06-17',
      }),
  },
)
