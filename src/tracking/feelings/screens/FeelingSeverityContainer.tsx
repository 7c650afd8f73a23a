import { useRoute } from '@react-navigation/core'
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { strugglingNoticeLeft } from '@/chatbot/offers/actions'
import { resetSelectedTags, setSelectedTags } from '@/content/articles/actions'
import { stressTag } from '@/content/articles/tags'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { openTab } from '@/core/navigation/openTab'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { useRemoveScreens } from '@/core/navigation/useRemoveScreens'
import type { Steering } from '@/core/requests/types'
import { useUnderWay } from '@/core/requests/useUnderWay'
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
  const { key } = useRoute()
  const removeScreens = useRemoveScreens()
  const logTime = useLogTime()
  const territory = useSelector(getSelectedTerritory)
  const [latest] = useSelector(getLoggedFeeling)
  const notice = useModal()
  const [value, setValue] = useState(latest ? percentOf(latest) : MIDDLE_FEELING)
  const [isSaving, beginSaving] = useUnderWay()

  const enter = (entered: number) => {
    logTime.onEntry()
    setValue(entered)
  }
  const submit = (manner?: Steering) => {
    const saving = beginSaving(() => removeScreens((route) => route.key === key))
    dispatch(submitLogFeelingRequest({ ...manner, ...saving, value, date: logTime.take() }))
  }

  const openStressArticles = () => {
    dispatch(resetSelectedTags())
    dispatch(setSelectedTags({ tag: stressTag }))
    openTab(StackNavigatorRoute.Articles)
  }

  const leaveNotice = (leave: () => void) =>
    notice.closeThen(() => {
      dispatch(strugglingNoticeLeft())
      leave()
    })

  const save = () => {
    if (!needsStrugglingNotice(value, territory)) return submit()
    notice.open()
    trackEvent('loggedSevereFeeling')
  }

  return (
    <>
      <FeelingSeverity
        firstName={useSelector(getUserFirstName)}
        isSaving={isSaving}
        onChange={enter}
        onSave={save}
        time={logTime.time}
        value={value}
      />
      <StrugglingNotice
        {...notice.frame}
        onBack={() => leaveNotice(submit)}
        onReadTips={() =>
          leaveNotice(() => {
            // The help is there at once, and nothing covers it while or after the feeling is saved.
            submit({ isWaitedFor: false })
            openStressArticles()
          })
        }
      />
    </>
  )
}
