import { useDispatch, useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { setChatBotData } from '../actions'
import { MessageForm } from '../anythingElse/MessageForm'
import { BotBubble } from '../components/BotBubble'
import { ChatScroll } from '../components/ChatScroll'
import { ChatText } from '../components/ChatText'
import { getNeutralConversationMessage } from '../selectors'

/** The chat when the bot has nothing to say: a message to the team, kept while it is typed. */
export function NeutralConversationContainer() {
  useScreenTracking('NeutralConversation')
  const dispatch = useDispatch()
  const userFirstName = useSelector(getUserFirstName)
  const message = useSelector(getNeutralConversationMessage)
  const keep = (fieldValue: string) =>
    dispatch(setChatBotData({ flow: 'neutralConversation', fieldName: 'message', fieldValue }))

  return (
    <ChatScroll>
      <BotBubble>
        <ChatText
          translationKey="app.chats.neutralConversation.title"
          options={{ userFirstName }}
        />
        <ChatText translationKey="app.chats.neutralConversation.subtitle" />
      </BotBubble>
      <MessageForm
        message={message}
        onChange={keep}
        texts="app.chats.neutralConversation"
        onQuit={globalGoBack}
      />
    </ChatScroll>
  )
}
