import type { ComponentType } from 'react'

import { Route, StackNavigatorRoute } from '../core/navigation/routes'

/** What each `LateScreen` of the root navigators draws, loaded when it is first opened. */
export const screensScheme: Record<string, () => ComponentType> = {
  [StackNavigatorRoute.DownTime]: () =>
    require('../core/downtime/navigators/DownTimeStackNavigator').DownTimeStackNavigator,
  [Route.ForceUpdate]: () =>
    require('../core/version/screens/ForceUpdateContainer').ForceUpdateContainer,
  [Route.APISelection]: () =>
    require('../core/config/screens/APIHostSelectionContainer').APIHostSelectionContainer,
  [Route.OnboardingSelectSignUp]: () =>
    require('../accounts/signUp/screens/SelectSignUpContainer').SelectSignUpContainer,
  [Route.ProgramInviteCode]: () => require('../accounts/signUp/screens/InviteCode').InviteCode,
  [Route.OnboardingCodeSuccess]: () =>
    require('../accounts/signUp/screens/InviteCodeSuccess').InviteCodeSuccess,
  [Route.SelectRole]: () =>
    require('../accounts/signUp/screens/SelectRoleContainer').SelectRoleContainer,
  [Route.SelectCountry]: () =>
    require('../accounts/signUp/screens/SelectCountryContainer').SelectCountryContainer,
  [Route.SignUp]: () => require('../accounts/signUp/screens/SignUpContainer').SignUpContainer,
  [Route.ResetPassword]: () =>
    require('../accounts/passwordReset/screens/ResetPasswordContainer').ResetPasswordContainer,
  [Route.CheckEmail]: () => require('../accounts/passwordReset/screens/CheckEmail').CheckEmail,
  [Route.VerifyResetCode]: () =>
    require('../accounts/passwordReset/screens/VerifyResetCodeContainer').VerifyResetCodeContainer,
  [Route.EnterNewPassword]: () =>
    require('../accounts/passwordReset/screens/EnterNewPasswordContainer')
      .EnterNewPasswordContainer,
  [Route.UpdatePassword]: () =>
    require('../accounts/passwordReset/screens/UpdatePasswordContainer').UpdatePasswordContainer,
  [Route.OTPEnterMobileNumber]: () =>
    require('../accounts/authentication/screens/OTPEnterMobileNumberContainer')
      .OTPEnterMobileNumberContainer,
  [Route.OTPNeedHelp]: () =>
    require('../accounts/authentication/screens/OTPNeedHelpContainer').OTPNeedHelpContainer,
  [Route.OTPVerifyCode]: () =>
    require('../accounts/authentication/screens/OTPVerifyCodeContainer').OTPVerifyCodeContainer,
  [Route.OTPReverifyAccount]: () =>
    require('../accounts/authentication/screens/OTPReverifyAccountContainer')
      .OTPReverifyAccountContainer,
  [Route.SelectRoleInviteFlow]: () =>
    require('../accounts/signUp/screens/SelectRoleContainer').SelectRoleContainer,
  [Route.DiagnosisDetails]: () =>
    require('../accounts/profile/screens/DiagnosisDetailsContainer').DiagnosisDetailsContainer,
}
