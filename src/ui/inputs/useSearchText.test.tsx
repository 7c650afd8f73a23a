import { act, renderHook } from '@testing-library/react-native'
import { useState } from 'react'

import { useSearchText } from './useSearchText'

test('a field shows each blank that was typed between words, and its owner hears of none too many', () => {
  const heard: string[] = []
  const { result } = renderHook(() => {
    const [sought, setSought] = useState('')
    const field = useSearchText(sought, (text) => {
      heard.push(text)
      setSought(text)
    })
    return { ...field, clear: () => setSought('') }
  })
  const shown = [' ', 'stress', 'stress ', 'stress  b'].map((text) => {
    act(() => result.current.onChangeText(text))
    return result.current.value
  })

  expect(shown).toEqual(['', 'stress', 'stress ', 'stress  b'])
  expect(heard).toEqual(['stress', 'stress b'])

  act(() => result.current.clear())
  expect(result.current.value).toBe('')
})
