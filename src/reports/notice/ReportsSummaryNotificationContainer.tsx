/*
 * Shows the bubble while the store's flag is true. Ten seconds or a press set the flag to false,
 * and a press opens the reports as well.
 */
import { useDispatch, useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { useTimeout } from '@/ui/hooks/useTimeout'
import { setIsReportsSummaryNotificationVisible } from '../actions'
import { ReportsSummaryNotification } from './ReportsSummaryNotification'
import { getIsReportsSummaryNotificationVisible } from './selectors'

const reportsSummaryNotificationDuration = 10_000

const hide = setIsReportsSummaryNotificationVisible(false)

/** The Friday bubble over the Reports tab, which goes by itself. */
export function ReportsSummaryNotificationContainer() {
  const dispatch = useDispatch()
  // The flag can also be null, which counts as hidden here.
  const isVisible = useSelector(getIsReportsSummaryNotificationVisible) === true

  // The last argument ties the timer to the bubble, so the time counts from when it shows.
  useTimeout(() => dispatch(hide), reportsSummaryNotificationDuration, isVisible)

  function openReports() {
    dispatch(hide)
    globalNavigate(StackNavigatorRoute.Reports)
  }

  return isVisible && <ReportsSummaryNotification onPress={openReports} />
}
