import { useEffect, useState } from 'react'

type LateCode = typeof import('./lateCode')

const RETRY_PAUSE = 2000

let arrived: LateCode | undefined
let arriving: Promise<LateCode> | undefined

/** Phones have the code at hand; a browser may have to wait for its connection. */
async function fetchUntilArrived(): Promise<LateCode> {
  try {
    return (arrived = await import('./lateCode'))
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_PAUSE))
    return fetchUntilArrived()
  }
}

export const fetchLateCode = () => (arriving ??= fetchUntilArrived())

/** The screens and modals beyond the first, or nothing until they have arrived. */
export function useLateCode() {
  const [lateCode, setLateCode] = useState(arrived)

  useEffect(() => {
    fetchLateCode().then(setLateCode)
  }, [])
  return lateCode
}
