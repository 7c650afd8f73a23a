import { trackMixpanelEvent } from '@/core/analytics/actions'
import type { TranslationKey } from '@/i18n/types'

const chatBotMixpanelEvents: Partial<Record<TranslationKey, string>> = {
  'app.chats.fatigue.name': 'openedChatbotFatigue',
  'app.chats.struggling.name': 'openedChatbotStruggling',
  'app.chats.medication.name': 'openedChatbotMedication',
  'app.chats.appointment.name': 'openedChatbotAppointment',
  'app.chats.medicationFlow.addAppointmentFlow': 'openedChatbotAddAppointment',
  'app.chats.medicationFlow.logSymptom': 'openedChatbotLogSymptom',
  'app.chats.medicationFlow.logActivities': 'openedChatbotLogActivities',
  'app.chats.medicationFlow.logTemperature': 'openedChatbotLogTemperature',
  'app.chats.medicationFlow.reporting': 'openedChatbotReports',
  'app.chats.strugglingFlowLabels.guilt': 'openedChatbotGuilt',
  'app.chats.strugglingFlowLabels.shockAndDenial': 'openedChatbotShockDenial',
  'app.chats.strugglingFlowLabels.feelingAlone': 'openedChatbotFeelingAlone',
  'app.chats.strugglingFlowLabels.avoidance': 'openedChatbotAvoidance',
  'app.chats.strugglingFlowLabels.fearAndAnxiety': 'openedChatbotFearAnxiety',
  'app.chats.strugglingFlowLabels.anger': 'openedChatbotAnger',
  'app.chats.strugglingFlowLabels.sadnessOrDepression': 'openedChatbotSadnessDepression',
}

/** The actions that report what was opened, by the names of flows or the labels of options. */
export const reportsOfOpening = (...names: TranslationKey[]) =>
  names
    .flatMap((name) => chatBotMixpanelEvents[name] ?? [])
    .map((eventName) => trackMixpanelEvent({ eventName }))
