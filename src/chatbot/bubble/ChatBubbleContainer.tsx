import type { DerivedValue, SharedValue } from 'react-native-reanimated'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { resetChatBotData } from '../actions'
import { bubbleMessageScheme } from '../flowTexts'
import { getChatBotFlowsList, getCurrentFlow } from '../selectors'
import { ChatBubble } from './ChatBubble'

type Props = {
  hideContactUs: DerivedValue<number>
  /** Told how much it covers of what lies beneath. */
  coveredHeight: SharedValue<number>
}

/** The home screen's door to the chat that waits, or else to the support team. */
export function ChatBubbleContainer(props: Props) {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const flow = useSelector(getCurrentFlow)
  const unreadCount = useSelector(getChatBotFlowsList).length
  const dismiss = () => {
    trackEvent('dismissedChatbot')
    dispatch(resetChatBotData([]))
  }

  return (
    <ChatBubble
      message={unreadCount > 1 ? 'app.chats.chatBubble.messagesUnread' : bubbleMessageScheme[flow]}
      unreadCount={unreadCount}
      {...props}
      onPress={() =>
        globalNavigate(flow === 'neutralConversation' ? Route.ContactUs : Route.ChatBot)
      }
      onCloseMessage={dismiss}
    />
  )
}
