import { getUserId } from '@/accounts/user/selectors'
import type { WithUser } from '@/accounts/user/types'
import type { WithLog } from './state'
import type { WarningModalId } from './warningModals'

export const getWarning =
  (modal: WarningModalId) =>
  ({ log }: WithLog) =>
    log.warnings[modal]
export const getLastLoggedSymptom = ({ log }: WithLog) => log.lastLoggedSymptom
export const getSymptomModal = ({ log }: WithLog) => log.symptomModal
export const getLastTimeSymptomModalShown = ({ log }: WithLog) =>
  log.symptomModal.lastTimeModalShown
export const getFeelingModalValue = ({ log }: WithLog) => log.feelingModal.value
export const getLastLog = ({ log }: WithLog) => log.lastLog

export const getAdviceIndex = ({ log }: WithLog) => log.advice.index
export const getAdviceDate = ({ log }: WithLog) => log.advice.date

export const getModalToSeeSleepCourseIsShownToCurrentUser = (state: WithLog & WithUser) =>
  state.log.modalToSeeSleepCourseIsShown.some((id) => id === getUserId(state))
