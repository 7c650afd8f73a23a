import type { BreathingCard } from '@/dashboard/breathing/breathingCards'
import type { CustomQuestionType } from '@/questionnaires/custom/types'
import type { Route } from './routes'

/** The parameters of the screens that take some; `| undefined` where a screen can do without. */
export type RouteParams = {
  [Route.AddAppointment]: { isEditMode: boolean } | undefined
  [Route.AllTMA]: { contentType: 'medications' | 'appointments' }
  [Route.Breathing]: BreathingCard
  [Route.EditCycle]: { cycleNumber: number }
  [Route.EditSymptomSeverity]: { editMode: true }
  [Route.Medication]: { isNavigatedFromCyclesList: boolean } | undefined
  [Route.OTPEnterMobileNumber]: { isSignUpFlow: boolean }
  [Route.OTPNeedHelp]: { isSignUpFlow: boolean } | undefined
  [Route.OTPReverifyAccount]: { isVerifyViaEmail: boolean }
  [Route.OTPVerifyCode]: { OTPViaEmail: boolean; isSignUpFlow: boolean }
  [Route.QuestionnaireCustomForm]: { title: string; questionIndex: number }
  [Route.QuestionnaireCustomThankYou]: { title: string }
  [Route.QuestionnaireCustomWelcome]: {
    title: string
    questionIndex: number
    nextQuestionType: CustomQuestionType
  }
  [Route.Programme]: { navigateFromConsentMessage: boolean } | undefined
  [Route.ResetPassword]: { email: string } | undefined
  [Route.SelectMedication]: { searchForAsRequired: boolean } | undefined
  [Route.SymptomInformation]: { editMode?: boolean } | undefined
  [Route.SymptomSeverity]: { editMode?: boolean } | undefined
  [Route.SettingsPersonalDetailsSecurity]:
    | {
        nextScreen:
          typeof Route.SettingsAccountDetails | typeof Route.SettingsCancerAndPersonalDetails
      }
    | undefined
  [Route.SelectRoleInviteFlow]: { isInviteFlow: true }
}
