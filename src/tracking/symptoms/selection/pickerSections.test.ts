import * as actions from '../../log/actions'
import { logReducer } from '../../log/reducer'
import type { LogType } from '../../log/types'
import { getPickerSections } from './pickerSections'

const [ache, cough, itch, rash] = ['Ache', 'Cough', 'Itch', 'Rash'].map(
  (name, logTypeId): LogType => ({ logTypeId, name, identifier: name, logClass: 'SYMPTOMS' }),
)

type Given = { favourites?: string[]; priorities?: string[]; recent?: LogType[]; query?: string }

function sectionsOf({ favourites = [], priorities = [], recent = [], query = '' }: Given) {
  const start = logReducer(undefined, { type: 'START' })
  const loaded = {
    ...start,
    logs: { ...start.logs, symptoms: [ache, cough, itch, rash] },
    recentTypes: { ...start.recentTypes, symptoms: recent },
  }
  const log = [
    actions.setFavouriteSymptomsIds(favourites),
    actions.setProgramPrioritySymptomsIds(priorities),
    actions.setSearchSymptomQuery({ searchQuery: query }),
  ].reduce(logReducer, loaded)
  return getPickerSections({ log }).map(({ title, showButton, data }) =>
    [title.split('.').pop() + (showButton ? '✎' : ''), ...data.map(({ name }) => name)].join(' '),
  )
}

test.each<[string, Given, string[]]>([
  ['nothing chosen or logged', {}, ['all✎ Ache Cough Itch Rash']],
  [
    'recent ones, which stand twice',
    { recent: [rash, ache] },
    ['recent✎ Rash Ache', 'otherSymptoms Ache Cough Itch Rash'],
  ],
  [
    'favourites, which hide the recent ones',
    { favourites: ['Itch'], recent: [rash] },
    ['selected✎ Itch', 'otherSymptoms Ache Cough Rash'],
  ],
  [
    "priorities in the programme's order, before the user's own in the catalogue's",
    { favourites: ['Itch', 'Ache', 'Cough', 'Rash'], priorities: ['Rash', 'Cough'] },
    ['selected✎ Rash Cough Ache Itch', 'otherSymptoms'],
  ],
  ['a favourite of no known type', { favourites: ['Gone'] }, ['all✎ Ache Cough Itch Rash']],
  ['a search, favourites included', { favourites: ['Itch'], query: 'CH' }, ['all✎ Ache Itch']],
  ['a search without a match', { recent: [rash], query: 'x' }, ['noSymptoms']],
])('the picker with %s', (_, given, sections) => {
  expect(sectionsOf(given)).toEqual(sections)
})
