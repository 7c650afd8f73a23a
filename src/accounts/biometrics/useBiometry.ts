import { useEffect, useState } from 'react'

import { secureStore } from '@/platform/secureStore'
import type { BiometryType } from '@/platform/secureStore/types'

type Biometry = { type: BiometryType | null; name: string | null }

/** The kind and the name of the phone's sensor, once they are known. */
export function useBiometry() {
  const [biometry, setBiometry] = useState<Biometry>({ type: null, name: null })
  useEffect(() => {
    Promise.all([
      secureStore.getGenericSupportedBiometryType(),
      secureStore.getSupportedBiometryName(),
    ]).then(([type, name]) => setBiometry({ type, name }))
  }, [])
  return biometry
}
