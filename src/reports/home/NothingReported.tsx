import { openTab } from '@/core/navigation/openTab'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { PatternsPicture } from '@/ui/pictures/PatternsPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'

/** Stands in for the cards, each of which would say the same of a period without any log. */
export const NothingReported = () => (
  <EmptyNotice Picture={PatternsPicture} text="app.reports.nothingYet.text">
    <PrimaryButton
      onPress={() => openTab(StackNavigatorRoute.Track)}
      title="app.reports.nothingYet.track"
    />
  </EmptyNotice>
)
