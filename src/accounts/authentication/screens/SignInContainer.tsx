import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { resetPasswordData } from '../actions'
import { signinRequest } from '../requests'
import { SignIn } from './SignIn'

export function SignInContainer() {
  useScreenTracking()
  const dispatch = useDispatch()

  useEffect(() => {
    dispatch(resetPasswordData())
  }, [dispatch])

  return (
    <SignIn
      onSubmit={({ email, password }) =>
        dispatch(signinRequest({ email: email.toLowerCase(), password }))
      }
    />
  )
}
