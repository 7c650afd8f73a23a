/*
 * Opens stored medicines in the edit form, changes or stops them, and compares the backend's copy
 * afterwards. A typical walk adds a medicine through the care plan helper, opens it from the list,
 * edits, saves in two presses and reads the medicines back. Many of them also change the same
 * medicine from outside while the form is open or a request is delayed. The expected result then
 * combines both sides: what was edited in the form, and what the other phone wrote to the
 * remaining fields.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { act, screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import type { CalendarDate } from '@/core/time/dates'
import { setSelectedMedication } from '@/schedule/carePlan/actions'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import {
  arriveAt,
  goTo,
  press,
  pressBackKey,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { walk } from '@walks/support/walk'

const empty = { signedInAs: 'empty' } as const

/**
 * The name is used as a pattern because a row's label may hold more than the name.
 */
async function openFromList(name: string) {
  await goTo(Route.ManageSchedule)
  await press(new RegExp(name))
}

/**
 * Saving takes a second press to confirm. Where fields are missing, the form names them after that
 * press and stays open.
 */
async function save() {
  await press('Save')
  await pressTestId('saveNewEditsButton')
}

walk(
  'a treatment is changed from its cycles, once all that it needs is filled in',
  async ({ control }) => {
    const plan = carePlan(control)
    await plan.addMedication({
      name: 'Capecitabine',
      frequency: 'CYCLIC',
      schedule: { days: [0, 1, 2], times: ['08:00', '20:00'] },
      recurringSchedule: { lengthDays: 28 },
    })
    await openFromList('Capecitabine')
    await arriveAt(Route.MedicationCycles)
    await press(/^Edit medication/)
    // Days 0, 1 and 2 of a 28-day cycle make 3 days on, and 28 - 3 leaves 25 off.
    await press('Type of cycle, 3 days on, 25 days off')
    await press('Other X days on, Y days off', 'radio')
    await press('Remove the reminder at 08:00')
    await save()
    await see(/Something is missing/)
    await see('Please select days off')

    await type('Days on', '2')
    await type('Days off', '5')
    await wait(1000)
    expect(screen.queryByText(/Something is missing/)).toBeNull()
    await save()
    await arriveAt(Route.ManageSchedule)
    // Two days on become days 0 and 1, and 2 + 5 gives a cycle of 7 days. Of the two reminders the
    // one at 20:00 is left, stored with seconds.
    expect(await plan.medications()).toMatchObject([
      { schedule: { days: [0, 1], times: ['20:00:00'] }, recurringSchedule: { lengthDays: 7 } },
    ])
  },
  empty,
)

walk(
  'more cycles promise coming doses only where the treatment goes on',
  async ({ control, dispatch }) => {
    const addCycles = async (treatment: { name: string; endDate?: CalendarDate }) => {
      // Two cycles of 28 days from 1 April end on 26 May, before the walk's today of 17 June.
      // Eight cycles run to 10 November, so they bring coming doses unless an end date cuts them
      // off.
      const medication = await carePlan(control).addMedication({
        frequency: 'CYCLIC',
        startDate: '2026-04-01',
        schedule: { days: [0, 1, 2], times: ['08:00'] },
        recurringSchedule: { lengthDays: 28, numberOfCycles: 2 },
        ...treatment,
      })
      // The medicine screen shows the one selected in the store, so the selection has to come
      // before the navigation.
      await dispatch(setSelectedMedication(medication))
      await goTo(Route.Medication)
      await type('Number of cycles (optional)', '8')
      await press('Save')
    }

    await addCycles({ name: 'Capecitabine' })
    expect(await see(/to all (its )?coming doses/)).toHaveLength(2)
    await press('Keep editing')

    // The end date of 20 May is already past, so six more cycles add nothing that is still to
    // come.
    await addCycles({ name: 'Methotrexate', endDate: '2026-05-20' })
    expect(await see('Ended 20 May 2026')).toHaveLength(2)
    expect(screen.queryByText(/coming doses/)).toBeNull()
  },
  empty,
)

walk(
  'a form that opens before the medicines have been fetched anew saves nothing of what was before',
  async ({ control }) => {
    const plan = carePlan(control)
    // Splits off the id, which goes into the path of the request, from the fields that make up its
    // body.
    const { medicationId, ...senna } = await plan.addMedication({ name: 'Senna' })
    await openFromList('Senna')
    await control.fail({ path: 'current/medications', delay: 2000 })
    await type(/^Dosage/, '20')
    await save()
    await arriveAt(Route.DailySchedule)
    const later = { ...senna, dosage: '20', schedule: { times: ['21:00'] } }
    // Sent straight to the backend as the same patient, like a change from another phone. The app
    // still holds the old reminder time.
    await control.sendAs(patients.empty.email, 'PATCH', `api/v1/medications/${medicationId}`, later)

    await openFromList('Senna')
    await press('More details')
    await type('Add more details (Optional)', 'With water')
    // Outlasts the delay of 2000, so the fresh medicines arrive while the form is open with a note
    // typed in.
    await wait(2500)
    await save()
    await arriveAt(Route.DailySchedule)
    await control.heal()
    // The note comes from the form and 21:00 from the other phone. A form that sent back its old
    // copy would undo the new time.
    expect(await plan.medications()).toMatchObject([
      { dosage: '20', notes: 'With water', schedule: { times: ['21:00:00'] } },
    ])
  },
  empty,
)

walk(
  "a form that opens from a dose's card saves nothing that was changed on another phone since",
  async ({ control }) => {
    const plan = carePlan(control)
    const { medicationId, ...senna } = await plan.addMedication({ name: 'Senna' })
    await goTo(Route.DailySchedule)
    // Waiting for 10 mg makes sure that the app has loaded the medicine as it was before the
    // change below.
    await see(/10 mg/)
    const later = { ...senna, dosage: '20', schedule: { times: ['08:00'] } }
    await control.sendAs(patients.empty.email, 'PATCH', `api/v1/medications/${medicationId}`, later)

    await pressTestId(/^details-medication/)
    await press(/Edit medication/, 'link')
    await press('More details')
    await type('Add more details (Optional)', 'With water')
    await save()
    await arriveAt(Route.DailySchedule)
    expect(await plan.medications()).toMatchObject([{ dosage: '20', notes: 'With water' }])
  },
  empty,
)

walk(
  'saving an open form, or stopping its medicine, undoes nothing that another phone changes meanwhile',
  async ({ control }) => {
    const plan = carePlan(control)
    const senna = await plan.addMedication({ name: 'Senna' })
    await openFromList('Senna')
    await press('More details')
    await type('Add more details (Optional)', 'With water')
    // Falls between typing and saving, when the form still holds the old dosage. Just the note was
    // edited, so the 20 must survive.
    await plan.replaceMedication(senna, { name: 'Senna', dosage: '20' })
    await save()
    await arriveAt(Route.DailySchedule)
    expect(await plan.medications()).toMatchObject([{ dosage: '20', notes: 'With water' }])

    await openFromList('Senna')
    await press('I have stopped taking this medication')
    // The same race for stopping: the dosage changes while the question is open, and the answer
    // may add nothing but the end date.
    await plan.replaceMedication(senna, { name: 'Senna', dosage: '30' })
    await press('Yes, I have stopped')
    await arriveAt(Route.DailySchedule)
    expect(await plan.medications()).toMatchObject([{ dosage: '30', endDate: '2026-06-17' }])
  },
  empty,
)

walk(
  'what was confirmed is saved although the back key is pressed meanwhile, and leads nowhere else',
  async ({ control }) => {
    const plan = carePlan(control)
    await plan.addMedication({ name: 'Senna' })
    await openFromList('Senna')
    await type(/^Dosage/, '20')
    // Set after the form has opened, so the delay holds up the save and leaves time for the back
    // key.
    await control.fail({ path: 'current/medications', delay: 2000 })
    await save()
    await wait()
    await pressBackKey()
    await arriveAt(Route.ManageSchedule)
    await wait(3000)
    await control.heal()
    expect(await plan.medications()).toMatchObject([{ dosage: '20', endDate: null }])
    // A finished save leads to the daily schedule in other walks. Here the patient has already
    // left the form, so the late answer must not move them.
    await arriveAt(Route.ManageSchedule)

    await press(/Senna/)
    await press('I have stopped taking this medication')
    // Healing removed the first delay, so it is set again for the stop.
    await control.fail({ path: 'current/medications', delay: 2000 })
    await press('Yes, I have stopped')
    await wait()
    await pressBackKey()
    await wait(3000)
    await control.heal()
    expect(await plan.medications()).toMatchObject([{ dosage: '20', endDate: '2026-06-17' }])
  },
  { ...empty, onlyOn: 'android' },
)

walk(
  'a look at the empty end date ends nothing',
  async ({ control }) => {
    const plan = carePlan(control)
    const schedule = { days: [0], times: ['08:00'] }
    await plan.addMedication({ name: 'Senna', frequency: 'SPECIFIC_DAYS', schedule })
    await openFromList('Senna')
    await pressTestId('EndDateField')
    // The dialog is native and does not open under Jest. The options of the latest call give
    // access to its callback, and calling that stands for closing the dialog without a date.
    const [dialog] = jest.mocked(DateTimePickerAndroid.open).mock.lastCall!
    await act(async () => dialog.onDismiss?.())
    await type(/^Dosage/, '20')
    await save()
    await arriveAt(Route.DailySchedule)
    // The new dosage proves that the save went through, so the empty end date was stored as such.
    expect(await plan.medications()).toMatchObject([{ dosage: '20', endDate: null }])
  },
  { ...empty, onlyOn: 'android' },
)

walk(
  'a medicine that is stopped while a later day is shown ends today, as the question says',
  async ({ control, dispatch }) => {
    const plan = carePlan(control)
    await plan.addMedication({ name: 'Senna' })
    await dispatch(setSelectedScheduleDate({ selectedDate: '2026-06-19' }))
    await openFromList('Senna')
    await press('I have stopped taking this medication')
    // The day shown is the 19th, yet the last day has to be the real today, the 17th.
    await see(/The last day will be Wed, 17 June 2026/)
    await press('Yes, I have stopped')
    await arriveAt(Route.DailySchedule)
    expect(await plan.medications()).toMatchObject([{ endDate: '2026-06-17' }])
  },
  empty,
)

walk(
  'a medicine that is still to start can be deleted, but not stopped',
  async ({ control }) => {
    const plan = carePlan(control)
    const schedule = { days: [0], times: ['08:00'] }
    await plan.addMedication({
      name: 'Senna',
      frequency: 'SPECIFIC_DAYS',
      startDate: '2026-06-18',
      schedule,
    })
    await openFromList('Senna')
    await press(/you can delete it/)
    expect(screen.queryByText(/I have stopped/)).toBeNull()
    await press('Yes, delete this medication')
    await arriveAt(Route.ManageSchedule)
    expect(await plan.medications()).toEqual([])
  },
  empty,
)

walk(
  'the form takes the medicine that is chosen over it, and saves nothing of the one before',
  async ({ control, dispatch }) => {
    const plan = carePlan(control)
    await plan.addMedication({ name: 'Senna', endDate: '2026-06-23' })
    const other = await plan.addMedication({
      name: 'Codeine',
      frequency: 'AS_NEEDED',
      dosage: '30',
    })
    await openFromList('Senna')
    // Today and the last day both count: the 17th to the 23rd makes seven.
    await see('7 days remaining')
    // Swaps the medicine under the open form. The text awaited next belongs to an as-needed
    // medicine, so the stop is pressed once the form has turned to the new one.
    await dispatch(setSelectedMedication(other))
    await see(/only when you need it/)
    await press('I have stopped taking this medication')
    await press('Yes, I have stopped')
    await arriveAt(Route.DailySchedule)
    // Spreading the second medicine checks that its other fields are unchanged, while the first
    // keeps its own end date.
    expect(await plan.medications()).toMatchObject([
      { endDate: '2026-06-23' },
      { ...other, endDate: '2026-06-17' },
    ])
  },
  empty,
)

walk(
  'a patient who may write no notes sees those that were left, and cannot change them',
  async ({ control }) => {
    await carePlan(control).addMedication({ name: 'Senna', notes: 'With water' })
    await openFromList('Senna')
    await press('More details')
    // Reads the props of the input, as a locked field still shows its text and looks the same to a
    // text query.
    expect((await screen.findByTestId('MedicationNotes')).props).toMatchObject({
      value: 'With water',
      editable: false,
    })
  },
  {
    ...empty,
    async prepare(control) {
      const { record } = await control.account(patients.empty.email)
      await control.changeAccount(record.email, {
        record: { ...record, disableNotes: { medications: true } },
      })
    },
  },
)
