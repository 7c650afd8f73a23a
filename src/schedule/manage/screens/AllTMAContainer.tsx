/*
 * Chooses between the medications list and the appointments list by a route parameter. Each has a
 * small component that joins its selectors and its way of opening an item to the shared AllTMA
 * layout. The container itself adds the header title and the way back.
 */
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useHeaderTitle } from '@/core/navigation/header/useHeaderTitle'
import type { ScreenProps } from '@/core/navigation/types'
import { useOpenAppointment } from '../../appointments/components/useOpenAppointment'
import {
  getAllActiveAppointments,
  getAllCompletedAppointments,
  getAllCompletedMedications,
  getSortedMedications,
} from '../../carePlan/selectors'
import { AppointmentItem } from '../components/AppointmentItem'
import { MedicationItem } from '../components/MedicationItem'
import { useOpenMedication } from '../components/useOpenMedication'
import { AllTMA } from './AllTMA'

type ListProps = { onBackPress: () => void }

/**
 * Passes isActive on to the row, so current and past medications can differ in how they behave.
 */
function AllMedications({ onBackPress }: ListProps) {
  const open = useOpenMedication()
  return (
    <AllTMA
      contentType="medications"
      current={useSelector(getSortedMedications)}
      past={useSelector(getAllCompletedMedications)}
      keyOf={({ medicationId }) => medicationId}
      onBackPress={onBackPress}
      renderItem={(item, isActive) => (
        <MedicationItem isActive={isActive} item={item} onSelectValue={open} />
      )}
    />
  )
}

/**
 * Appointment rows get no isActive flag: the renderer ignores the second argument, and both
 * sections open an item in the same way.
 */
function AllAppointments({ onBackPress }: ListProps) {
  const open = useOpenAppointment()
  return (
    <AllTMA
      contentType="appointments"
      current={useSelector(getAllActiveAppointments)}
      past={useSelector(getAllCompletedAppointments)}
      keyOf={({ appointmentId }) => appointmentId}
      onBackPress={onBackPress}
      renderItem={(item) => <AppointmentItem item={item} onSelectValue={open} />}
    />
  )
}

export function AllTMAContainer({ navigation, route }: ScreenProps<'AllTMA'>) {
  useScreenTracking()
  const { contentType } = route.params

  useHeaderTitle({
    title: `app.mycare.allMedicationsAndAppointments.${contentType}.screenHeader`,
  })

  // The choice is between components rather than between hook calls, so each list keeps its own
  // fixed order of hooks. Both are defined at module level, which keeps their identity stable
  // across renders. A value other than 'medications' would lead to appointments.
  const List = contentType === 'medications' ? AllMedications : AllAppointments
  return <List onBackPress={() => navigation.goBack()} />
}
