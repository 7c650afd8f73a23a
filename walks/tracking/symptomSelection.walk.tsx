import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { setFavouriteSymptomsIds } from '@/tracking/log/actions'
import type { LogType } from '@/tracking/log/types'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'
import { changeFavourites } from '@e2e/tracking/storedLogs'
import { arriveAt, goTo, press, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

// A row that is drawn draws its name.
const mockDrawnTexts: unknown[] = []
jest.mock('@/ui/text/LocalisedText', () => {
  const { LocalisedText } = jest.requireActual('@/ui/text/LocalisedText')
  return {
    LocalisedText: (props: LocalisedTextProps) => {
      mockDrawnTexts.push(props.verbatim)
      return <LocalisedText {...props} />
    },
  }
})

async function rowsDrawnBy(step: () => Promise<unknown>) {
  mockDrawnTexts.length = 0
  await step()
  await wait()
  return [...new Set(mockDrawnTexts.filter((text) => /^Symptom \d/.test(String(text))))]
}

const manySymptoms = Array.from({ length: 200 }, (_, index): LogType => {
  const name = `Symptom ${String(index).padStart(3, '0')}`
  return { logTypeId: index, identifier: name, name, logClass: 'SYMPTOMS' }
})

const answerWithMany = (control: Control) =>
  control.fail({ path: 'logs/types', status: 200, body: manySymptoms })

const noTypes = { path: 'logs/types', status: 500 }

const search = (text: string) => () => type('Search symptoms', text)

walk(
  'among 200 symptoms a letter or a tick draws only the rows that change',
  async () => {
    const atFirst = await rowsDrawnBy(() => goTo(Route.SelectSymptom))
    expect(atFirst).toContain('Symptom 000')
    expect(atFirst.length).toBeLessThan(50)
    expect(await rowsDrawnBy(search('S'))).toEqual([])
    expect(await rowsDrawnBy(search('Symptom 00'))).toEqual([])
    expect(await rowsDrawnBy(search('199'))).toEqual(['Symptom 199'])

    await search('Symptom 0')()
    await press('Edit prioritised symptoms')
    await wait()
    expect(await rowsDrawnBy(search('Symptom 00'))).toEqual([])
    expect(await rowsDrawnBy(() => press('Symptom 003', 'checkbox'))).toEqual(['Symptom 003'])
  },
  { signedInAs: 'empty', prepare: answerWithMany },
)

walk(
  'the pickers say that the types could not be fetched, but keep those that they know',
  async ({ control }) => {
    await goTo(Route.SelectSymptom)
    await see(/couldn't load/)
    await control.heal()
    await press('Retry')
    await see('Anxiety')
    await control.fail(noTypes)
    for (const [picker, known] of [
      [Route.SelectActivity, 'Cycling'],
      [Route.SelectSymptom, 'Anxiety'],
      [Route.SelectFavouriteSymptoms, 'Anxiety'],
    ] as const) {
      await goTo(picker)
      await wait()
      await see(known)
    }
  },
  { signedInAs: 'empty', prepare: (control) => control.fail(noTypes) },
)

walk(
  'favourites that arrive after the first tick are not deleted by Save',
  async ({ control, dispatch }) => {
    await goTo(Route.Track)
    await goTo(Route.SelectFavouriteSymptoms)
    await see('Tick a symptom to find it at the top of your list.')
    await press('Anxiety', 'checkbox')
    await dispatch(setFavouriteSymptomsIds(['RASH']))
    await press('Save')
    await arriveAt(Route.Track)
    expect((await changeFavourites(control)).own).toEqual(['RASH', 'ANXIETY'])
  },
  { signedInAs: 'empty', prepare: (control) => changeFavourites(control, { own: ['RASH'] }) },
)

walk(
  'the picker explains its two kinds of favourite',
  async ({ getState }) => {
    await goTo(Route.SelectSymptom)
    for (const [name, heading] of [
      ['Rash', 'Chosen by your care team'],
      ['Cough', 'Symptoms you have prioritised'],
    ]) {
      await press(`Why ${name} is prioritised`)
      await see(heading)
      await press('OK')
      await wait()
      expect(getState().modals.modalsList).toEqual([])
    }
  },
  {
    signedInAs: 'empty',
    prepare: (control) => changeFavourites(control, { priorities: ['RASH'], own: ['COUGH'] }),
  },
)

walk(
  'an empty suggestion is refused, and the thanks for one leave by themselves',
  async ({ control, getState }) => {
    await goTo(Route.SelectSymptom)
    await press('Add')
    await press('Add symptom request')
    await see('Please enter symptom')
    await type('Suggest symptom', 'Hiccups')
    await wait(1000)
    await press('Add symptom request')
    await see('Request submitted successfully!')
    await wait(5500)
    expect(screen.getByText('Request submitted successfully!')).toBeOnTheScreen()
    await wait(1000)
    expect(getState().modals.modalsList).toEqual([])
    expect(await control.send('GET', `feedback/${patients.empty.email}`)).toEqual([
      'New symptom request: Hiccups',
    ])
  },
  { signedInAs: 'empty' },
)
