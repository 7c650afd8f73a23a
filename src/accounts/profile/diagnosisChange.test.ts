import { diagnosisChange } from './diagnosisChange'
import { withCatalogueIds } from './withCatalogueIds'

const breast = { cancerType: 'BREAST', diagnosisDate: '2024-02-01', cancerStage: 'STAGE_2' }

test('a cancer type that the account knows keeps its date and stage', () => {
  const details = { cancerTypes: ['BREAST', 'LUNG'], dateOfBirth: '', gender: 'FEMALE' }
  expect(diagnosisChange(details, [breast])).toEqual({
    cancerTypes: [breast, { cancerType: 'LUNG' }],
    gender: 'FEMALE',
  })
})

test('names that an old account holds become ids of the catalogue', () => {
  const catalogue = [{ id: 'BREAST', value: 'Breast cancer' }]
  expect(withCatalogueIds(['Breast cancer', 'Rare'], catalogue)).toEqual([
    { cancerType: 'BREAST' },
    { cancerType: 'Rare' },
  ])
  expect(withCatalogueIds(null, catalogue)).toEqual([])
})
