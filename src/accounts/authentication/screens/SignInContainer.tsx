/*
 * Connects the sign-in form to the store and to navigation. On mount it dispatches
 * `resetPasswordData`, then turns the form's callbacks into route changes or a `signinRequest`,
 * whose answer is handled in the sagas.
 */
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { resetPasswordData } from '../actions'
import { signinRequest } from '../requests'
import { getResetPasswordCode } from '../selectors'
import { SignIn } from './SignIn'

export function SignInContainer() {
  useScreenTracking()
  useCustomHardwareBackButton({ exitApp: true })
  const dispatch = useDispatch()

  useEffect(() => {
    // Runs after the first render, so `hasResetCode` is first computed from whatever an earlier
    // password reset left in the store.
    dispatch(resetPasswordData())
  }, [dispatch])

  return (
    <SignIn
      hasResetCode={!!useSelector(getResetPasswordCode)}
      onSignUp={() => globalNavigate(Route.OnboardingSelectSignUp)}
      onForgotPassword={(email) => globalNavigate(Route.ResetPassword, { email })}
      onSubmit={({ email, password }) =>
        dispatch(signinRequest({ email: email.toLowerCase(), password }))
      }
    />
  )
}
