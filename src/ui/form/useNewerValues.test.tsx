import { act, renderHook } from '@testing-library/react-native'
import { useForm, useWatch } from 'react-hook-form'

import { useNewerValues, withNewer } from './useNewerValues'
import type { Renewal } from './useNewerValues'

const opened = { dose: '10', notes: '', day: 'Monday', time: '08:00', stages: { lung: 'I' } }
type Values = typeof opened

const keepingTheHour = (typed: Values, renewal: Renewal<Values>) =>
  withNewer(typed, renewal, [['day', 'time']])

function openForm() {
  const useFollowingForm = (newer: Values) => {
    const form = useForm({ defaultValues: opened })
    useNewerValues(form, newer, keepingTheHour)
    return { form, isDirty: form.formState.isDirty, shown: useWatch({ control: form.control }) }
  }
  const { result, rerender } = renderHook(useFollowingForm, { initialProps: opened })
  return {
    change: (field: keyof Values | 'stages.lung', value: string) =>
      act(() => result.current.form.setValue(field, value, { shouldDirty: true })),
    receive: (newer: Partial<Values>) => rerender({ ...opened, ...newer }),
    read: () => result.current,
  }
}

test('a form shows newer values, and keeps what the user has changed', () => {
  const form = openForm()
  form.change('notes', 'With food')
  form.receive({ dose: '20', notes: 'From elsewhere', stages: { lung: 'II' } })
  expect(form.read().shown).toEqual({
    ...opened,
    dose: '20',
    notes: 'With food',
    stages: { lung: 'II' },
  })

  form.receive({ dose: '40', notes: 'With food' })
  expect(form.read()).toMatchObject({ shown: { dose: '40', notes: 'With food' }, isDirty: false })
})

test.each([
  [{ day: 'Sunday' }, { day: 'Friday', time: '20:00' }, { day: 'Sunday', time: '08:00' }],
  [{ dose: '5' }, { day: 'Friday' }, { dose: '5', day: 'Friday', time: '08:00' }],
  [
    { 'stages.lung': 'III' },
    { stages: { lung: 'II', bone: 'I' } },
    { stages: { lung: 'III', bone: 'I' } },
  ],
])('after a change to %j, %j arrives and %j is shown', (change, newer, shown) => {
  const form = openForm()
  for (const [field, value] of Object.entries(change)) form.change(field as keyof Values, value)
  form.receive(newer)
  expect(form.read().shown).toMatchObject(shown)
})
