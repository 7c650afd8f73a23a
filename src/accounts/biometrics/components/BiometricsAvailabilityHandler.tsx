import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { setModal } from '@/core/modals/actions'
import { secureStore } from '@/platform/secureStore'
import { biometricsModalShown } from '../actions'
import { getIsBiometricsOfferDue } from '../selectors'

const OFFER_DELAY = 900

/** Offers biometric unlock, once on a phone that has a sensor. */
export function BiometricsAvailabilityHandler() {
  const isOfferDue = useSelector(getIsBiometricsOfferDue)
  const [hasSensor, setHasSensor] = useState(false)
  const dispatch = useDispatch()

  useEffect(() => {
    if (!isOfferDue) return
    secureStore.getGenericSupportedBiometryType().then((type) => setHasSensor(type !== null))
  }, [isOfferDue])

  useEffect(() => {
    if (!isOfferDue || !hasSensor) return
    const offering = setTimeout(() => {
      dispatch(setModal('BIOMETRICS_AVAILABILITY_MODAL'))
      dispatch(biometricsModalShown())
    }, OFFER_DELAY)
    return () => clearTimeout(offering)
  }, [dispatch, hasSensor, isOfferDue])

  return null
}
