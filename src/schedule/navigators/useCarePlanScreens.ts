import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
import { Route } from '@/core/navigation/routes'

const useHeader = (title?: string) =>
  useStackScreenOptions({ headerBackgroundColor: 'background_white', title })

/** The screens that both the Schedule stack and the stack that adds a medication hold. */
export const useCarePlanScreens = () => [
  {
    name: Route.AllTMA,
    getComponent: () => require('../manage/screens/AllTMAContainer').AllTMAContainer,
    options: useHeader(),
  },
  {
    name: Route.MedicationCycles,
    getComponent: () =>
      require('../manage/cycles/screens/MedicationCyclesContainer').MedicationCyclesContainer,
    options: useHeader('Edit medication'),
  },
  {
    name: Route.CompletedMedication,
    getComponent: () =>
      require('../manage/screens/CompletedMedicationContainer').CompletedMedicationContainer,
    options: useHeader('View medication'),
  },
  {
    name: Route.CompletedAppointment,
    getComponent: () =>
      require('../appointments/screens/CompletedAppointmentContainer')
        .CompletedAppointmentContainer,
    options: useHeader('View appointment'),
  },
]
