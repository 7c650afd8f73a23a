import type { DerivedValue } from 'react-native-reanimated'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { resetChatBotData } from '../actions'
import { bubbleMessageScheme } from '../flowTexts'
import { getChatBotFlowsList, getCurrentFlow } from '../selectors'
import { ChatBubble } from './ChatBubble'

/** The home screen's door to the chat that waits, or else to the support team. */
export function ChatBubbleContainer({ hideContactUs }: { hideContactUs: DerivedValue<number> }) {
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
      hideContactUs={hideContactUs}
      onPress={() =>
        globalNavigate(flow === 'neutralConversation' ? Route.ContactUs : Route.ChatBot)
      }
      onCloseMessage={dismiss}
    />
  )
}
