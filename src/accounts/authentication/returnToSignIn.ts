import { StackActions } from '@react-navigation/core'

import { globalNavigationRef } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'

/** Leaves whatever way a signed-out user was on. */
export const returnToSignIn = () => globalNavigationRef.dispatch(StackActions.popTo(Route.SignIn))
