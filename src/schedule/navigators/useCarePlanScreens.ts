/*
 * Returns screen definitions that a navigator can spread into its own Screen elements, so both
 * stacks offer the same screens with the same headers. Each entry calls useWhiteHeader, which
 * makes the list itself a hook: call it during render, and keep its entries and their order fixed.
 */
import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'

/** The screens that both the Schedule stack and the stack that adds a medication hold. */
export const useCarePlanScreens = () => [
  {
    name: Route.AllTMA,
    // The require runs when the navigator asks for the component, which keeps the container's
    // module out of the initial load.
    getComponent: () => require('../manage/screens/AllTMAContainer').AllTMAContainer,
    options: useWhiteHeader(),
  },
  {
    name: Route.MedicationCycles,
    getComponent: () =>
      require('../manage/cycles/screens/MedicationCyclesContainer').MedicationCyclesContainer,
    options: useWhiteHeader('app.mycare.medicationScreen.screenHeader'),
  },
  {
    name: Route.CompletedMedication,
    getComponent: () =>
      require('../manage/screens/CompletedMedicationContainer').CompletedMedicationContainer,
    options: useWhiteHeader('app.mycare.completedMedication.screenHeader'),
  },
  {
    name: Route.CompletedAppointment,
    getComponent: () =>
      require('../appointments/screens/CompletedAppointmentContainer')
        .CompletedAppointmentContainer,
    options: useWhiteHeader('app.mycare.completedAppointment.screenHeader'),
  },
]
