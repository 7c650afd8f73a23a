import { useEffect, useState } from 'react'

/** Fetches the record that a form is open on, and tells whether it has come. */
export type FetchNewest = (onEnd: (hasCome: boolean) => void) => void

/**
 * Saves only once the record has been fetched anew, and the form has taken it over by
 * `useNewerValues`: another phone may have changed it while this one lay open.
 */
export function useSaveOnNewest(fetchNewest: FetchNewest, save: () => unknown) {
  const [isNewest, setIsNewest] = useState(false)

  useEffect(() => {
    if (!isNewest) return
    setIsNewest(false)
    save()
  }, [isNewest, save])

  return () => fetchNewest(setIsNewest)
}
