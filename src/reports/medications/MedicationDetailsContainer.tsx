/*
 * Hands the medications and the adherence of the stored period report to the page that draws them,
 * and has the visit tracked under the screen's own route.
 */
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { getMedicationsReportData } from '../selectors'
import { MedicationsDetails } from './MedicationsDetails'

export function MedicationDetailsContainer() {
  useScreenTracking(Route.ReportsMedicationsDetails)
  const { medicationsList, adherence } = useSelector(getMedicationsReportData)
  return <MedicationsDetails medicationsList={medicationsList} adherence={adherence} />
}
