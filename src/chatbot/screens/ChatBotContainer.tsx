import { useEffect } from 'react'
import type { ComponentType } from 'react'
import { useSelector, useStore } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { chatScreenOpened, resetChatBotData, setIsChatBubbleActive } from '../actions'
import { AppointmentFlowContainer, MedicationFlowContainer } from '../appLogs/AppLogsFlowContainer'
import { MultipleFlowsContainer } from '../chooser/MultipleFlowsContainer'
import { reportsOfOpening } from '../events'
import { FatigueFlowContainer } from '../fatigue/FatigueFlowContainer'
import { chatBotFlowNamesScheme } from '../flowTexts'
import { NeutralConversationContainer } from '../neutral/NeutralConversationContainer'
import { NewReleasesFlowContainer } from '../newReleases/NewReleasesFlowContainer'
import { getChatBotFlowsList, getCurrentFlow } from '../selectors'
import { StrugglingFlowContainer } from '../struggling/StrugglingFlowContainer'
import type { FlowType, WithChatBot } from '../types'
import { ChatBot } from './ChatBot'

const chatBotFlowsScheme: Record<FlowType, ComponentType> = {
  multipleChatBots: MultipleFlowsContainer,
  fatigue: FatigueFlowContainer,
  struggling: StrugglingFlowContainer,
  medication: MedicationFlowContainer,
  appointment: AppointmentFlowContainer,
  newReleases: NewReleasesFlowContainer,
  neutralConversation: NeutralConversationContainer,
}

/** However the screen is left, its chat is over. */
function useChatVisit() {
  const { dispatch, getState } = useStore<WithChatBot>()
  useEffect(() => {
    dispatch(chatScreenOpened())
    dispatch(setIsChatBubbleActive(false))
    const names = getChatBotFlowsList(getState()).map((flow) => chatBotFlowNamesScheme[flow])
    reportsOfOpening(...names).forEach((report) => dispatch(report))
    return () => {
      dispatch(resetChatBotData())
    }
  }, [dispatch, getState])
}

export function ChatBotContainer() {
  useScreenTracking('ChatBot')
  useChatVisit()
  const Flow = chatBotFlowsScheme[useSelector(getCurrentFlow)] ?? NeutralConversationContainer
  return (
    <ChatBot onClose={globalGoBack}>
      <Flow />
    </ChatBot>
  )
}
