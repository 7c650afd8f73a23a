import { useEffect, useState } from 'react'

type NumberingPlans = typeof import('./numberingPlans')

/** The numbering plans of all countries: large, and loaded by the first screen that needs them. */
export function useNumberingPlans() {
  const [plans, setPlans] = useState<NumberingPlans>()

  useEffect(() => {
    import('./numberingPlans').then(setPlans)
  }, [])
  return plans
}
