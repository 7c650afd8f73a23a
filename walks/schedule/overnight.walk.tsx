import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { formatDate } from '@/core/time/dates'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

// Forms of the evening of 16 June, a Tuesday, that are finished on the next morning.
const YESTERDAY = '2026-06-16'
const inTheEvening = { signedInAs: 'empty', startsAt: `${YESTERDAY}T22:00-04:00` } as const

async function sleepUntil(time: string) {
  jest.setSystemTime(new Date(time))
  await leaveAndReturn()
  await wait()
}

async function takenDoses(control: Control) {
  await wait()
  const doses = await carePlan(control).doses('2026-06-10', '2026-06-18')
  return doses
    .flatMap(({ log }) => log ?? [])
    .map(({ date }) => formatDate(date, 'YYYY-MM-DD HH:mm'))
}

const addOndansetron = (control: Control) =>
  carePlan(control).addMedication({
    name: 'Ondansetron',
    frequency: 'AS_NEEDED',
    schedule: undefined,
  })

async function openMenu() {
  await goTo(Route.DailySchedule)
  await pressTestId('AddScheduleItemButton')
}

for (const [shownDay, day] of [
  [YESTERDAY, '2026-06-17'],
  ['2026-06-14', '2026-06-14'],
] as const) {
  walk(
    `an as-needed dose whose modal was opened for ${shownDay} is taken on ${day}, and keeps that day`,
    async ({ control, dispatch }) => {
      await openMenu()
      await dispatch(setSelectedScheduleDate({ selectedDate: shownDay }))
      await press('Ondansetron, 10 mg')
      await see('Take medication')
      await sleepUntil('2026-06-17T07:30')
      await pickDate('LogMedicationTime', `${shownDay}T07:15`)
      await press('Take medication')
      expect(await takenDoses(control)).toEqual([`${day} 07:15`])

      await press(/Ondansetron/)
      await press('Edit this log')
      await pickDate('LogMedicationTime', `${day}T06:40`)
      await press('Save')
      expect(await takenDoses(control)).toEqual([`${day} 06:40`])
    },
    { ...inTheEvening, prepare: addOndansetron },
  )
}

async function beginNewAsNeeded() {
  await openMenu()
  await pressTestId('LogAsRequiredButton')
  await type('Search medications', 'Morphine')
  await pressTestId('medicationItem-Morphine')
  await arriveAt(Route.AddMedication)
}

async function enterDose() {
  await type('Dosage', '5')
  await pressTestId('DosageUnitField')
  await pressTestId('DosageUnitSelectButton')
  await wait()
}

walk(
  'a new as-needed medicine is taken in the morning in which its dose is entered',
  async ({ control }) => {
    await beginNewAsNeeded()
    await sleepUntil('2026-06-17T07:30')
    await enterDose()
    await press('Add')
    await arriveAt(Route.DailySchedule)
    expect(await takenDoses(control)).toEqual(['2026-06-17 07:30'])
  },
  inTheEvening,
)

walk(
  'a new as-needed medicine keeps the evening of its dose, and says so, until another time is picked',
  async ({ control }) => {
    await beginNewAsNeeded()
    await enterDose()
    await control.fail({ path: '/medications', method: 'POST', status: 500, times: 1 })
    await press('Add')
    await see(/don’t know whether this worked/)
    await sleepUntil('2026-06-17T07:30')
    await screen.findByRole('button', { name: /22:00 on 16 Jun/ })
    await pickDate('TimeTaken', `${YESTERDAY}T07:15`)
    await screen.findByRole('button', { name: /07:15$/ })
    await press('Add')
    await arriveAt(Route.DailySchedule)
    expect(await takenDoses(control)).toEqual(['2026-06-17 07:15'])
  },
  inTheEvening,
)
