import type { UserFlag } from '@/accounts/user/types'
import { findProgress, withStepCompleted } from './flags'

const consent = { key: 'CONSENT', value: true }
const step = { progress: 1, date: '2026-06-17T09:00:00.000Z' }

test.each([
  '{oops',
  'null',
  '3',
  true,
  '{"progress":"1"}',
  '{"progress":-1}',
  '{"progress":1,"date":"soon"}',
])('the flag %s counts as none, and is replaced in its place', (value) => {
  const flags = [{ key: 'A', value }, consent]
  expect(findProgress(flags, 'A')).toBeUndefined()
  expect(withStepCompleted(flags, 'A', step)).toEqual([
    { key: 'A', value: '{"progress":1,"date":"2026-06-17T09:00:00.000Z"}' },
    consent,
  ])
})

test('flags that cannot be read go back with the others', () => {
  const unread = [null, { value: 1 }, 'A']
  expect(withStepCompleted(unread as UserFlag[], 'A', step)).toEqual([
    ...unread,
    expect.objectContaining({ key: 'A' }),
  ])
})

test('a step that is completed again keeps its first date', () => {
  const flags = withStepCompleted([consent], 'A', step)
  const again = withStepCompleted(flags, 'A', { ...step, date: '2026-06-18T09:00:00.000Z' })
  expect(findProgress(again, 'A')).toEqual(step)
})
