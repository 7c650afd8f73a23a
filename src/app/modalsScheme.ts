import type { ComponentType } from 'react'

import type { ModalId } from '@/core/modals/modalIds'

/** The component of each modal, loaded when it is first shown. */
export const modalsScheme: Record<ModalId, () => ComponentType> = {
  LOG_MEDICATION_MODAL: () =>
    require('@/schedule/logging/medication/LogMedicationModalContainer')
      .LogMedicationModalContainer,
  LOG_MEDICATION_GROUP_MODAL: () =>
    require('@/schedule/logging/group/LogMedicationGroupContainer').LogMedicationGroupContainer,
  LOG_APPOINTMENT_MODAL: () =>
    require('@/schedule/logging/appointment/LogAppointmentContainer').LogAppointmentContainer,
  SKIP_CONCERN_MODAL: () => require('@/schedule/logging/skip/SkipConcern').SkipConcern,
  PUSH_NOTIFICATIONS_PERMISSION_MODAL: () =>
    require('@/notifications/permission/modals/PushNotificationsPermissions')
      .PushNotificationsPermissions,
  BATTERY_MANAGEMENT_MODAL: () =>
    require('@/notifications/permission/modals/BatteryManagementContainer')
      .BatteryManagementContainer,
  ANDROID_EXACT_ALARM_MODAL: () =>
    require('@/notifications/permission/modals/AndroidExactAlarmModal').AndroidExactAlarmModal,
  IN_APP_REVIEW_MODAL: () => require('@/reviewPrompt/modals/InAppReviewModal').InAppReviewModal,
  IN_APP_CSAT_MODAL: () => require('@/reviewPrompt/modals/CSATModal').CSATModal,
  BIOMETRICS_AVAILABILITY_MODAL: () =>
    require('@/accounts/biometrics/modals/BiometricsAvailabilityModal').BiometricsAvailabilityModal,
  RETRY_AUTHENTICATION_MODAL: () =>
    require('@/accounts/authentication/modals/RetryAuthenticationModal').RetryAuthenticationModal,
  SESSION_EXPIRATION_MODAL: () =>
    require('@/accounts/authentication/modals/SessionExpirationModal').SessionExpirationModal,
  CONTACT_US_CANCEL_MODAL: () =>
    require('@/settings/contactUs/modals/ContactUsCancelModal').ContactUsCancelModal,
  CONTACT_US_SUBMITTED_MODAL: () =>
    require('@/settings/contactUs/modals/ContactUsSubmittedModal').ContactUsSubmittedModal,
  QUIT_CONFIGURE_MEDICATION_MODAL: () =>
    require('@/schedule/medicationSetup/leaveGuard/modals/QuitConfigureMedicationModal')
      .QuitConfigureMedicationModal,
  SYMPTOM_MODAL: () =>
    require('@/tracking/symptoms/checkIn/SymptomModalContainer').SymptomModalContainer,
  HIGH_SEVERITY_SYMPTOM_MODAL: () =>
    require('@/tracking/symptoms/warning/HighSeveritySymptomModal').HighSeveritySymptomModal,
  EDIT_SYMPTOM_MODAL: () =>
    require('@/tracking/symptoms/day/modals/EditSymptomsModal').EditSymptomsModal,
  DELETE_SYMPTOM_MODAL: () =>
    require('@/tracking/symptoms/day/modals/DeleteSymptomsModal').DeleteSymptomsModal,
  ADD_LOG_ENTRY_MODAL: () => require('@/tracking/suggestion/AddLogEntryModal').AddLogEntryModal,
  PRIORITY_SYMPTOM_INFORMATION_MODAL: () =>
    require('@/tracking/symptoms/selection/modals/InformationModals')
      .PrioritySymptomInformationModal,
  FAVORITE_SYMPTOM_INFORMATION_MODAL: () =>
    require('@/tracking/symptoms/selection/modals/InformationModals')
      .FavoriteSymptomInformationModal,
  SEND_PERSONAL_REPORT_MODAL: () =>
    require('@/reports/personalReport/PersonalReportModalContainer').PersonalReportModalContainer,
  FEELING_MODAL: () =>
    require('@/tracking/feelings/modals/FeelingModalContainer').FeelingModalContainer,
  HEALTH_KIT_PERMISSION_MODAL: () =>
    require('@/tracking/healthApps/phoneStore/modals/HealthKitPermissionsContainer')
      .HealthKitPermissionsContainer,
  FITBIT_ERROR_MODAL: () =>
    require('@/tracking/healthApps/fitbit/modals/FitbitErrorModal').FitbitErrorModal,
  DANGEROUS_TEMPERATURE_MODAL: () =>
    require('@/tracking/vitalSigns/temperature/modals/DangerousTemperatureModal')
      .DangerousTemperatureModal,
  DANGEROUS_BLOOD_PRESSURE_MODAL: () =>
    require('@/tracking/vitalSigns/bloodPressure/modals/DangerousBloodPressureModal')
      .DangerousBloodPressureModal,
  TIMEZONE_MODAL: () =>
    require('@/schedule/timezone/modals/TimezoneModalContainer').TimezoneModalContainer,
  TIMEZONE_CHANGE_CONFIRMATION_MODAL: () =>
    require('@/schedule/timezone/modals/TimezoneChangeConfirmationModalContainer')
      .TimezoneChangeConfirmationModalContainer,
  MISSED_MEDICATIONS_MODAL: () =>
    require('@/schedule/timezone/modals/MissedMedicationsModal').MissedMedicationsModal,
  EQ5D_MODAL: () =>
    require('@/questionnaires/standard/modals/ModalQuestionnaireContainer')
      .EQ5DQuestionnaireContainer,
  BN20_MODAL: () =>
    require('@/questionnaires/standard/modals/ModalQuestionnaireContainer')
      .BN20QuestionnaireContainer,
  QUIT_QUESTIONNAIRE_MODAL: () =>
    require('@/questionnaires/leaving/QuitQuestionnaireModal').QuitQuestionnaireModal,
  QUESTIONNAIRE_THANK_YOU_MODAL: () =>
    require('@/questionnaires/leaving/QuestionnaireThankYouModal').QuestionnaireThankYouModal,
  QUESTIONNAIRE_NOTIFICATION_MODAL: () =>
    require('@/questionnaires/reminderPrompt/QuestionnaireNotificationModal')
      .QuestionnaireNotificationModal,
  COMPLETED_COURSE_STEP_MODAL: () =>
    require('@/content/courses/modals/CompletedStepModal').CompletedStepModal,
  COMPLETED_COURSE_MODAL: () =>
    require('@/content/courses/modals/CompletedCourseModal').CompletedCourseModal,
  COURSE_UNAVAILABLE_MODAL: () =>
    require('@/content/courses/modals/CourseUnavailableModal').CourseUnavailableModal,
  STOP_TAKING_COURSE_MODAL: () =>
    require('@/content/courses/modals/StopTakingCourseModal').StopTakingCourseModal,
  APP_VERSION_MODAL: () => require('@/core/version/modals/AppVersionModal').AppVersionModal,
  SUCCESS_INVITE_CODE_MODAL: () =>
    require('@/programmes/modals/SuccessInviteCodeModal').SuccessInviteCodeModal,
  DECLINE_PROGRAM_PARTICIPATION_MODAL: () =>
    require('@/programmes/consent/modals/DeclineProgramParticipationModal')
      .DeclineProgramParticipationModal,
  ERROR_PROGRAM_CODE_MODAL: () =>
    require('@/programmes/modals/ErrorProgramCodeModal').ErrorProgramCodeModal,
}
