import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getCurrentSignIn } from '@/accounts/authentication/selectors'
import { getMarketingConsent, getWeeklyEmailConsent } from '@/accounts/user/selectors'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { changeEmailConsent } from '../actions'
import type { EmailConsent } from '../actions'

const consents = {
  weeklyEmailConsent: {
    getStored: getWeeklyEmailConsent,
    allowed: 'allowedWeeklyEmails',
    denied: 'deniedWeeklyEmails',
  },
  marketingConsent: {
    getStored: getMarketingConsent,
    allowed: 'allowedMarketingEmails',
    denied: 'deniedMarketingEmails',
  },
}

/** A switch that shows the last choice while any is under way, and then what the account holds. */
export function useEmailConsent(consent: EmailConsent) {
  const { getStored, allowed, denied } = consents[consent]
  const stored = useSelector(getStored)
  const signIn = useSelector(getCurrentSignIn)
  const [underWay, setUnderWay] = useState<boolean[]>([])
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  const onToggle = (isGiven: boolean) => {
    setUnderWay((choices) => [...choices, isGiven])
    const onEnd = () => setUnderWay((choices) => choices.slice(1))
    dispatch(changeEmailConsent({ signIn, consent, isGiven, onEnd }))
    trackEvent(isGiven ? allowed : denied)
  }
  return { isOn: underWay.at(-1) ?? stored, onToggle }
}
