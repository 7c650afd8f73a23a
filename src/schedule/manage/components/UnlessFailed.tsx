import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { getCurrentDate } from '../../calendar/selectors'
import { allAppointmentsWindow } from '../../carePlan/appointmentWindows'
import { getAllAppointmentsRequest, getAllMedicationsRequest } from '../../carePlan/requests'
import type { ContentType } from '../types'

type Props = PropsWithChildren<{ contentType: ContentType; style?: StyleProp<ViewStyle> }>

/** What stands for an empty list, unless it is empty because it could not be fetched. */
export function UnlessFailed({ contentType, style, children }: Props) {
  const dispatch = useDispatch()
  const today = useSelector(getCurrentDate)
  const request =
    contentType === 'medications'
      ? getAllMedicationsRequest()
      : getAllAppointmentsRequest(allAppointmentsWindow(today))
  return useHasFailed(request) ? (
    <LoadFailure onRetry={() => dispatch(request)} style={style} />
  ) : (
    children
  )
}
