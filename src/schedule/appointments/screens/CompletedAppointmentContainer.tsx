import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { showAppointmentTitle } from '../../carePlan/appointmentTypes'
import { getAddAppointmentData } from '../../carePlan/selectors'
import { DeleteAppointmentModal } from '../components/DeleteAppointmentModal'
import { useAppointmentDeletion } from '../components/useAppointmentDeletion'
import { toFormValues } from '../formValues'
import { CompletedAppointment } from './CompletedAppointment'

export function CompletedAppointmentContainer({ navigation }: ScreenProps<'CompletedAppointment'>) {
  useScreenTracking()
  const appointment = useSelector(getAddAppointmentData)
  const { askToDelete, question } = useAppointmentDeletion()

  return (
    <>
      <CompletedAppointment
        appointment={toFormValues(appointment)}
        onBackPress={() => navigation.goBack()}
        onDeletePress={askToDelete}
        title={showAppointmentTitle(appointment)}
      />
      <DeleteAppointmentModal {...question} />
    </>
  )
}
