import type { DailyLogClass } from '@/tracking/log/types'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'
import { tour } from './support/tour'

type Sign = {
  name: string
  logClass: DailyLogClass
  enter: (vitals: VitalSigns) => Promise<unknown>
  /** The answer to what Save asks about that entry before it is sent. */
  asks?: string
  /** The answer to what is said once it has been sent. */
  warns?: string
}

const SIGNS: Sign[] = [
  {
    name: 'temperature',
    logClass: 'TEMPERATURE',
    enter: (vitals) => vitals.temperature().fill('38.6'),
    warns: 'I understand',
  },
  { name: 'weight', logClass: 'WEIGHT', enter: (vitals) => vitals.type('Weight', '72.5') },
  {
    name: 'sleep',
    logClass: 'SLEEP',
    async enter(vitals) {
      await vitals.pick('Wake time', '07:30')
      await vitals.input('mood-0.25').click()
    },
    asks: 'No, thank you',
  },
  {
    name: 'blood pressure',
    logClass: 'BLOOD_PRESSURE',
    async enter(vitals) {
      await vitals.type('Higher number', '165')
      await vitals.type('Lower number', '100')
    },
    warns: 'I understand',
  },
]

const selectedLogTypes = Object.fromEntries(
  ['SYMPTOMS', ...SIGNS.map(({ logClass }) => logClass)].map((logClass) => [logClass, true]),
)

tour(
  'vital signs',
  async ({ page, look, untroubled }) => {
    const vitals = new VitalSigns(page)
    const save = vitals.button('Save')
    const another = vitals.button(/^Log (your|blood) /)
    // A row leads to the day's list, or straight to the form while there is nothing to list.
    async function openForm(logClass: DailyLogClass) {
      await vitals.open(logClass)
      await another.or(save).waitFor()
      if (await another.isVisible()) await another.click()
    }

    await vitals.dailyLog.open()
    await look('daily log', vitals.dailyLog.row('SLEEP'))

    for (const { name, logClass, enter, asks, warns } of SIGNS) {
      await openForm(logClass)
      await enter(vitals)
      await look(name, save)
      if (asks) {
        await save.click()
        await look(`${name} question`, vitals.button(asks))
      }
      await untroubled(async () => {
        await (asks ? vitals.answer(asks) : save.click())
        await save.waitFor({ state: 'detached' })
      })
      if (warns) {
        await look(`${name} warning`, vitals.button(warns))
        await vitals.answer(warns)
      }
      await look(`${name} list`, another)
      await vitals.backToLogs()
    }

    await untroubled(async () => {
      await openForm('WEIGHT')
      await vitals.changeUnit('Weight', 'Stones (st, lbs)')
    })
    await vitals.type('lbs', '14')
    await look('weight in stones', page.getByText("Can't be greater than 13"))
  },
  { stored: { log: { selectedLogTypes } } },
)
