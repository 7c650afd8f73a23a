import type { ModalId } from '@/core/modals/modalIds'
import { Route } from '@/core/navigation/routes'
import type { LinkRoute } from '../links/types'

type PushAdditionalData = Record<string, unknown>

// By the flag that the sender sets. Of each table, the first that is set counts.
const questionnaireModals: Record<string, ModalId> = {
  EQ5DModal: 'EQ5D_MODAL',
  BN20Modal: 'BN20_MODAL',
}
const questionnaireScreens: Record<string, LinkRoute> = {
  'FACT-G': Route.QuestionnaireFACTG,
  'QLQ-C30': Route.QuestionnaireQLQC30,
}

const firstSet = <Target>(targets: Record<string, Target>, data: PushAdditionalData) =>
  Object.entries(targets).find(([flag]) => data[flag])?.[1]

const textIn = (value: unknown) => (typeof value === 'string' ? value : '')

/** What a push asks for. Its data come from outside, and may be anything. */
export function targetsOfPush(additionalData: unknown) {
  const data: PushAdditionalData = Object(additionalData)
  return {
    modal: firstSet(questionnaireModals, data),
    screen: firstSet(questionnaireScreens, data),
    asksForConsent: !!data.RKelbrinConsentModal,
    deepLink: textIn(data.deep_link),
    webLink: textIn(data.web_link),
  }
}
