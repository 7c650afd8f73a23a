import { useState } from 'react'

import { globalGoBack } from '@/core/navigation/globalNavigation'
import { BotBubble } from '../components/BotBubble'
import { ChatText } from '../components/ChatText'
import { MessageForm } from './MessageForm'

/** The end of a chat: a question to the team, or the way out. */
export function AnythingElseContainer({ isPromptMessageVisible = true }) {
  const [message, setMessage] = useState('')
  return (
    <>
      {isPromptMessageVisible && (
        <BotBubble>
          <ChatText translationKey="app.chats.anythingElse.title" />
        </BotBubble>
      )}
      <MessageForm
        message={message}
        onChange={setMessage}
        texts="app.chats.anythingElse"
        afterThanks={<ChatText translationKey="app.chats.anythingElse.takeCare" />}
        onDecline={globalGoBack}
        onQuit={globalGoBack}
      />
    </>
  )
}
