import { get } from 'react-hook-form'

import { cancerAndPersonalDetailsValidationSchema as schema } from './cancerAndPersonalDetailsValidationSchema'
import {
  asFields,
  detailsOf,
  diagnosisKey,
  eventProperties,
  profileChange,
  withNewerDetails,
} from './details'

const lung = { cancerType: 'LUNG', diagnosisDate: '2026-01-15', cancerStage: 'STAGE_2' }
const nobody = { dateOfBirth: '', gender: '', ethnicity: '' }

const ann = { dateOfBirth: '1971-05-14', gender: 'FEMALE', ethnicity: 'WHITE_IRISH' }

test.each([
  [[lung], { ...ann, gender: 'OTHER' }, { gender: 'OTHER' }],
  [[lung, { cancerType: 'BONE' }], ann, { cancerTypes: [lung, { cancerType: 'BONE' }] }],
  [
    [{ ...lung, cancerStage: 'STAGE_3' }],
    ann,
    { cancerTypes: [{ ...lung, cancerStage: 'STAGE_3' }] },
  ],
  [[], ann, { cancerTypes: [] }],
  [[lung], { ...nobody, ethnicity: 'ARAB' }, { ethnicity: 'ARAB' }],
])('of %j and %j only the change is sent', (history, person, sent) => {
  const known = detailsOf([lung], ann)
  expect(profileChange(detailsOf(history, person), known)).toStrictEqual(sent)
})

const bone = { cancerType: 'BONE', cancerStage: 'STAGE_1' }
const skin = { cancerType: 'SKIN' }
const worse = { ...lung, cancerStage: 'STAGE_4' }

test.each([
  ['nothing', [lung], [lung], [worse, bone], [worse, bone]],
  ['a type more', [lung], [lung, skin], [worse, bone], [worse, bone, skin]],
  ['a type less', [lung, bone], [bone], [worse, bone, skin], [bone, skin]],
  ['another stage', [lung], [worse], [lung, bone], [worse, bone]],
  ['the type that was added elsewhere too', [lung], [lung, bone], [bone], [bone]],
  [
    'a type less, before the catalogue came',
    [{ cancerType: 'Lung' }, { cancerType: 'Bone' }],
    [{ cancerType: 'Lung' }],
    [{ cancerType: 'LUNG' }, { cancerType: 'BONE' }],
    [{ cancerType: 'LUNG' }],
  ],
])(
  'with %s here, the form takes over what is newer in the account',
  (_, opened, typed, newer, all) => {
    const catalogue = ['Lung', 'Bone'].map((value) => ({ id: value.toUpperCase(), value }))
    const [before, now, account] = [opened, typed, newer].map((history) => detailsOf(history, ann))
    const merged = withNewerDetails(now, { opened: before, newer: account }, catalogue)
    expect(profileChange(merged, detailsOf([], ann))).toEqual({ cancerTypes: all })
  },
)

test('the form finds the stage of each type, whatever its id holds', () => {
  const ids = ['C34.1', 'C34_1', 'C34[1]', '7']
  const details = detailsOf(
    ids.map((id) => ({ cancerType: id, cancerStage: `of ${id}` })),
    nobody,
  )
  const stages = ids.map((id) => get(details, `diagnoses.${diagnosisKey(id)}.cancerStage`))
  expect(stages).toEqual(ids.map((id) => `of ${id}`))
})

test('a type that was added and removed again is no change', () => {
  const opening = detailsOf([lung], nobody)
  const diagnoses = { ...opening.diagnoses, [diagnosisKey('BONE')]: asFields() }
  expect(profileChange({ ...opening, diagnoses }, opening)).toEqual({})
})

test('analytics hear of each type, and of the birthday as the phone shows it', () => {
  const lateEvening = new Date(1971, 4, 14, 23, 30).toISOString()
  const details = detailsOf([lung, { cancerType: 'BONE' }], {
    ...nobody,
    dateOfBirth: lateEvening,
    gender: 'MALE',
  })
  expect(eventProperties(details)).toEqual({
    'Type of cancer 1': 'LUNG',
    'Date of Diagnosis (LUNG)': '2026-01-15',
    'Current Stage (LUNG)': 'STAGE_2',
    'Type of cancer 2': 'BONE',
    'Date of Birth': '1971-05-14',
    Gender: 'MALE',
  })
})

test.each([
  ['', true],
  ['1971-05-14', true],
  [`${new Date().getFullYear() - 17}-01-01`, false],
])('the date of birth "%s" can be saved: %s', (dateOfBirth, isValid) => {
  expect(schema.isValidSync(detailsOf([], { ...nobody, dateOfBirth }))).toBe(isValid)
})
