import { useDispatch, useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { resetChatBotData, setCurrentChatBotFlow } from '../actions'
import { getChatBotFlowsList } from '../selectors'
import { MultipleChatBotFlows } from './MultipleChatBotFlows'

export function MultipleFlowsContainer() {
  useScreenTracking('MultipleFlows')
  const dispatch = useDispatch()
  const quit = () => {
    globalGoBack()
    dispatch(resetChatBotData([]))
  }

  return (
    <MultipleChatBotFlows
      userFirstName={useSelector(getUserFirstName)}
      chatBotFlowsList={useSelector(getChatBotFlowsList)}
      onOptionPress={(flow) => dispatch(setCurrentChatBotFlow(flow))}
      onClosePress={quit}
    />
  )
}
