/*
 * Renders nothing; it watches the store and, once an offer is due and the phone reports a sensor,
 * opens the modal after a delay.
 */
import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { setModal } from '@/core/modals/actions'
import { secureStore } from '@/platform/secureStore'
import { useTimeout } from '@/ui/hooks/useTimeout'
import { biometricsModalShown } from '../actions'
import { getIsBiometricsOfferDue } from '../selectors'

/**
 * In milliseconds.
 */
const OFFER_DELAY = 900

/** Offers biometric unlock, once on a phone that has a sensor. */
export function BiometricsAvailabilityHandler() {
  const isOfferDue = useSelector(getIsBiometricsOfferDue)
  const [hasSensor, setHasSensor] = useState(false)
  const dispatch = useDispatch()

  useEffect(() => {
    if (!isOfferDue) return
    // A null type means no usable sensor.
    secureStore.getGenericSupportedBiometryType().then((type) => setHasSensor(type !== null))
  }, [isOfferDue])

  const offer = () => {
    dispatch(setModal('BIOMETRICS_AVAILABILITY_MODAL'))
    dispatch(biometricsModalShown())
  }
  // `hasSensor` stays true after a sign-out, so `isOfferDue` has to be checked here as well.
  useTimeout(offer, OFFER_DELAY, isOfferDue && hasSensor)

  return null
}
