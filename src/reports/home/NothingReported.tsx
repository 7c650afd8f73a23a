import { openTab } from '@/core/navigation/openTab'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { PatternsPicture } from '@/ui/pictures/PatternsPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'
import { useLeaveReports } from '../period/usePeriodReset'

/** Stands in for the cards, each of which would say the same of a period without any log. */
export function NothingReported() {
  const leaveReports = useLeaveReports()
  const openTrack = () => {
    leaveReports()
    openTab(StackNavigatorRoute.Track)
  }
  return (
    <EmptyNotice Picture={PatternsPicture} text="app.reports.nothingYet.text">
      <PrimaryButton onPress={openTrack} title="app.reports.nothingYet.track" />
    </EmptyNotice>
  )
}
