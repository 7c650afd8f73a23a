import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { strugglingNoticeLeft } from '@/chatbot/offers/actions'
import { resetSelectedTags, setSelectedTags } from '@/content/articles/actions'
import { stressTag } from '@/content/articles/tags'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { openTab } from '@/core/navigation/openTab'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { getSelectedTerritory } from '@/i18n/selectors'
import { useModal } from '@/ui/modal/useModal'
import { getLoggedFeeling } from '../../log/selectors'
import { MIDDLE_FEELING } from '../../log/state'
import { submitLogFeelingRequest } from '../../log/submitRequests'
import { useLogTime } from '../../log/useLogTime'
import { needsStrugglingNotice, percentOf } from '../feelingScale'
import { StrugglingNotice } from '../modals/StrugglingNotice'
import { FeelingSeverity } from './FeelingSeverity'

export function FeelingSeverityContainer() {
  useScreenTracking('FeelingSeverity')
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const logTime = useLogTime()
  const territory = useSelector(getSelectedTerritory)
  const [latest] = useSelector(getLoggedFeeling)
  const notice = useModal()
  const [value, setValue] = useState(latest ? percentOf(latest) : MIDDLE_FEELING)

  const submit = () => {
    dispatch(submitLogFeelingRequest({ value, date: logTime.take() }))
  }

  const openStressArticles = () => {
    dispatch(resetSelectedTags())
    dispatch(setSelectedTags({ tag: stressTag }))
    openTab(StackNavigatorRoute.Articles)
  }

  const leaveNotice = (leave: () => void) =>
    notice.closeThen(() => {
      submit()
      dispatch(strugglingNoticeLeft())
      leave()
    })

  const save = () => {
    if (needsStrugglingNotice(value, territory)) {
      notice.open()
      trackEvent('loggedSevereFeeling')
    } else {
      submit()
      globalGoBack()
    }
  }

  return (
    <>
      <FeelingSeverity
        firstName={useSelector(getUserFirstName)}
        onChange={setValue}
        onSave={save}
        value={value}
      />
      <StrugglingNotice
        {...notice.frame}
        onBack={() => leaveNotice(globalGoBack)}
        onReadTips={() => leaveNotice(openStressArticles)}
      />
    </>
  )
}
