import { useCallback, useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { secureStore } from '@/platform/secureStore'
import { CANCELLED } from '@/platform/secureStore/types'
import { getIsCurrentUserEnrolledWithBiometrics } from '../../biometrics/selectors'
import { getKeyName } from '../../tokens/keyName'
import { TOKEN_TYPES } from '../../tokens/types'
import { retrievedRefreshToken } from '../../user/actions'
import { getIsAuthenticated, getUserEmail } from '../../user/selectors'
import { readSilently } from './readSilently'
import { RetryAuthentication } from './RetryAuthentication'

/**
 * Gets the refresh token again when a first read gave none, and hands it to the requests that
 * wait. Only a user with biometric unlock sees anything of it.
 */
export function RetryAuthenticationModal() {
  const email = useSelector(getUserEmail)
  const isAuthenticated = useSelector(getIsAuthenticated)
  const isEnrolled = useSelector(getIsCurrentUserEnrolledWithBiometrics)
  const [isReading, setIsReading] = useState(false)
  const dispatch = useDispatch()

  const answer = useCallback(
    (token: string | null) => {
      dispatch(retrievedRefreshToken(token))
      dispatch(closeModal('RETRY_AUTHENTICATION_MODAL'))
    },
    [dispatch],
  )
  const readToken = useCallback(
    async (isProtected: boolean) => {
      const token = await secureStore.getKey(getKeyName(email, TOKEN_TYPES.REFRESH), isProtected)
      return token === CANCELLED ? null : token
    },
    [email],
  )

  useEffect(() => {
    if (!isAuthenticated) return answer(null)
    if (isEnrolled) return
    const stopping = new AbortController()
    readSilently(() => readToken(false), stopping.signal).then((token) => {
      if (!stopping.signal.aborted) answer(token)
    })
    return () => stopping.abort()
  }, [answer, isAuthenticated, isEnrolled, readToken])

  async function authenticate() {
    setIsReading(true)
    const token = await readToken(true)
    setIsReading(false)
    if (token) answer(token)
    return token !== null
  }

  if (!isAuthenticated || !isEnrolled) return null
  return (
    <RetryAuthentication
      isReading={isReading}
      onAuthenticate={authenticate}
      onUsePassword={() => answer(null)}
    />
  )
}
