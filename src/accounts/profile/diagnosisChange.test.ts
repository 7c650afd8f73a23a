import { diagnosisChange } from './diagnosisChange'
import { unreadCancerTypes, withCatalogueIds } from './withCatalogueIds'

const catalogue = [{ id: 'BREAST', value: 'Breast cancer' }]
const breast = { cancerType: 'BREAST', diagnosisDate: '2024-02-01', cancerStage: 'STAGE_2' }

test('a cancer type that the account knows keeps its date and stage', () => {
  const details = { cancerTypes: ['Breast cancer', 'LUNG'], dateOfBirth: '', gender: 'FEMALE' }
  expect(diagnosisChange(details, [breast], catalogue)).toEqual({
    cancerTypes: [breast, { cancerType: 'LUNG' }],
    gender: 'FEMALE',
  })
})

test('names that an old account holds become ids of the catalogue', () => {
  const dated = { cancerType: 'Breast cancer', diagnosisDate: '2024-02-01' }
  expect(withCatalogueIds(['Breast cancer', 'Rare', dated], catalogue)).toEqual([
    { cancerType: 'BREAST' },
    { cancerType: 'Rare' },
    { ...dated, cancerType: 'BREAST' },
  ])
})

test('what cannot be read of the cancer types is not shown, but goes back to the account', () => {
  const unread = [null, { cancerStage: 'STAGE_2' }, 7]
  expect(withCatalogueIds([breast, ...unread], catalogue)).toEqual([breast])
  expect(unreadCancerTypes([breast, 'Rare', ...unread])).toEqual(unread)
})
