import { closeModal } from '@/core/modals/actions'
import { isWarning } from '@/core/modals/modalIds'
import type { ModalId } from '@/core/modals/modalIds'
import { getCurrentModal } from '@/core/modals/selectors'
import { getLastLoggedSymptom, getWarning } from '@/tracking/log/promptSelectors'
import type { Phone } from './phone'

type State = Phone['state']

/** Whether a modal has something to show. One that comes up empty warns nobody. */
const isFilled: Partial<Record<ModalId, (state: State) => boolean>> = {
  SYMPTOM_MODAL: (state) => !!getLastLoggedSymptom(state),
  HIGH_SEVERITY_SYMPTOM_MODAL: (state) => !!getWarning('HIGH_SEVERITY_SYMPTOM_MODAL')(state),
  DANGEROUS_TEMPERATURE_MODAL: (state) => !!getWarning('DANGEROUS_TEMPERATURE_MODAL')(state),
  DANGEROUS_BLOOD_PRESSURE_MODAL: (state) => !!getWarning('DANGEROUS_BLOOD_PRESSURE_MODAL')(state),
}

/** The patient reads and closes all that has come up, and complains of what is empty. */
export function faultsOfModals(phone: Phone, read: ModalId[]): string[] {
  const modal = getCurrentModal(phone.state)
  if (!modal) return []
  const faults = isFilled[modal]?.(phone.state) === false ? [`${modal} comes up empty`] : []
  phone.dispatch(closeModal(modal))
  read.push(modal)
  return [...faults, ...faultsOfModals(phone, read)]
}

/** Whoever has entered dangerous values is advised on each, whether it could be saved or not. */
export function faultsOfAdvice(read: ModalId[], due: ModalId[]) {
  const advice = read.filter(isWarning)
  return `${advice}` === `${due}` ? [] : [`the advice was "${advice}" in place of "${due}"`]
}
