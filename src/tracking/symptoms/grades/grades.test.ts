import type { SymptomLevel } from '../../log/types'
import { isDangerousGrade } from './grades'

const levels: SymptomLevel[] = [
  { id: 3, about: '', isDanger: true },
  { id: 2, about: '', isDanger: false },
  { id: 0, about: '', isDanger: true },
]

test.each([
  ['a level that is marked', levels, 3, true],
  ['the level below it', levels, 2, false],
  ['grade 0, though it is marked', levels, 0, false],
  ['a grade without a level', levels, 4, false],
  ['a symptom without levels', undefined, 3, false],
])('the danger of %s', (_, given, grade, isDangerous) => {
  expect(isDangerousGrade({ levels: given }, grade)).toBe(isDangerous)
})
