import { scaleLabel } from './spokenScale'

test('an end without a meaning is only its number', () => {
  const label = scaleLabel('Pain', { value: 0, label: '' }, { value: 10, label: 'The worst' })
  expect(label).toBe('Pain, from 0 to 10 (The worst)')
})
