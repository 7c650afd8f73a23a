import { shownText } from '../text/keyOrText'
import { findItems, getSelectedValueTitle } from './items'

const stages = [
  { id: 1, title: 'app.common.cancerStagesList.STAGE_1' },
  { id: '1', title: 'app.common.cancerStagesList.NOT_APPLICABLE' },
]

test('a number and a text are different ids', () => {
  expect(getSelectedValueTitle(stages, '1')).toBe(stages[1].title)
  expect(getSelectedValueTitle(stages, '2')).toBe('')
})

test('a search looks for a part of the title, in capitals or not', () => {
  const hosts = ['Production', 'Staging', 'Local']
  expect(findItems(hosts, 'STag')).toEqual(['Staging'])
  expect(findItems([{ id: 'dose', title: 250 }], '25')).toHaveLength(1)
})

test('translated titles are found by what is shown', () => {
  expect(findItems(stages, 'stage 1', shownText)).toEqual([stages[0]])
  expect(findItems(stages, 'stage 1')).toEqual([])
})
