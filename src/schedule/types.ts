import type { CalendarDate } from '@/core/time/dates'
import type {
  Appointment,
  AppointmentFormData,
  CoachMarksState,
  CycleData,
  ItemToAdd,
  MedicationFormValues,
  MedicationRecord,
  MedicationSearchResult,
  MedicationToAdd,
} from './carePlan/types'
import type {
  Label,
  LogAppointmentRecord,
  LogMedicationGroupRecord,
  LogMedicationRecord,
  ScheduleEvent,
  ScheduleRuns,
} from './events/types'
import type { MissedDose } from './timezone/types'

/** The care plan, the schedule made from it, and what the forms and modals over them show. */
export type MyCareState = {
  schedule: {
    /** The day on show. */
    selectedDate: CalendarDate
    /** The app has led to that day: what is entered there is of today. */
    isOnlyShown?: boolean
    events: ScheduleEvent[]
    loading: boolean
  }
  scheduleRuns: ScheduleRuns
  /** The ids of the items whose logs are on their way; one is here once for each request. */
  eventsBeingLogged: string[]
  medications: MedicationRecord[]
  appointments: Appointment[]
  medicationHowToTakeMethods: Label[]
  medicationSkipReason: Label[]
  /** The doses that were passed over when the schedule moved to another zone. */
  tzChangeMissedMedications: MissedDose[]
  logMedication: LogMedicationRecord
  logMedicationGroup: LogMedicationGroupRecord
  logAppointment: LogAppointmentRecord
  addAppointment: AppointmentFormData
  currentCarePlan: { careplanId: string | null }
  medication: MedicationFormValues
  medicationToAdd: MedicationToAdd
  searchMedication: { searchQuery: string; searchResults: MedicationSearchResult[] }
  cycleData: CycleData
  itemToAddType: ItemToAdd | ''
  showHint: boolean
  coachMarksState: CoachMarksState
}

export type WithMyCare = { myCare: MyCareState }
