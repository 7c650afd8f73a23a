import { useCallback } from 'react'
import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { getQuestionnaireLoadedFromScreen } from '../selectors'

/** Back to the tab whose card has opened the questionnaire, else to Home. */
export function useLeaveQuestionnaire() {
  const from = useSelector(getQuestionnaireLoadedFromScreen)
  return useCallback(
    () =>
      globalNavigate(
        from === StackNavigatorRoute.Dashboard ? from : StackNavigatorRoute.BottomTabs,
      ),
    [from],
  )
}
