import type { ModalId } from '@/core/modals/modalIds'
import type { WatchedForm } from './types'

/** The modal that warns of a value from each form. */
export const warningModals = {
  logSymptom: 'HIGH_SEVERITY_SYMPTOM_MODAL',
  logSymptomModal: 'HIGH_SEVERITY_SYMPTOM_MODAL',
  logTemperature: 'DANGEROUS_TEMPERATURE_MODAL',
  logBloodPressure: 'DANGEROUS_BLOOD_PRESSURE_MODAL',
} satisfies Record<WatchedForm, ModalId>

export type WarningModalId = (typeof warningModals)[WatchedForm]
