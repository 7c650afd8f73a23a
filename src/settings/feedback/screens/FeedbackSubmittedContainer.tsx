import { useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { FeedbackSubmitted } from './FeedbackSubmitted'

const goHome = () => globalNavigateIn(StackNavigatorRoute.Dashboard, StackNavigatorRoute.Dashboard)

export function FeedbackSubmittedContainer() {
  useScreenTracking()
  return <FeedbackSubmitted name={useSelector(getUserFirstName)} onGoHome={goHome} />
}
