import { useState } from 'react'

/** Phones put a blank behind a word that they suggest, and nobody seeks that blank. */
const soughtIn = (typed: string) => typed.trim().replace(/\s+/g, ' ')

/** For a search field: it shows what is typed, while its owner keeps and hears what is sought. */
export function useSearchText(sought: string, onChange: (sought: string) => void) {
  const [typed, setTyped] = useState(sought)
  const onChangeText = (text: string) => {
    setTyped(text.trimStart())
    if (soughtIn(text) !== sought) onChange(soughtIn(text))
  }
  return { value: soughtIn(typed) === sought ? typed : sought, onChangeText }
}
