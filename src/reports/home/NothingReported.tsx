import { useSelector } from 'react-redux'

import { openTab } from '@/core/navigation/openTab'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { PatternsPicture } from '@/ui/pictures/PatternsPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'
import { useLeaveReports } from '../period/usePeriodReset'
import { getMedicationsReportData } from '../selectors'

/**
 * Stands in for the cards, each of which would say the same of a period without any log. As-needed
 * doses stand on no card while no other dose is due, but were logged all the same.
 */
export function NothingReported() {
  const { asNeeded } = useSelector(getMedicationsReportData)
  const leaveReports = useLeaveReports()
  const openTrack = () => {
    leaveReports()
    openTab(StackNavigatorRoute.Track)
  }
  return (
    <EmptyNotice
      Picture={PatternsPicture}
      text={`app.reports.nothingYet.${asNeeded ? 'onlyAsNeeded' : 'text'}`}
    >
      <PrimaryButton onPress={openTrack} title="app.reports.nothingYet.track" />
    </EmptyNotice>
  )
}
