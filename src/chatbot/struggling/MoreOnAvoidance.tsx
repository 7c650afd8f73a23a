import { useState } from 'react'

import { ChatText } from '../components/ChatText'
import { ReadMoreLink } from '../components/ReadMoreLink'

/** Whoever would rather not know is told the rest only on asking for it. */
export function MoreOnAvoidance() {
  const [isExpanded, setIsExpanded] = useState(false)
  return isExpanded ? (
    <>
      <ChatText translationKey="app.chats.strugglingAvoidance.text.first" />
      <ChatText translationKey="app.chats.strugglingAvoidance.text.second" />
    </>
  ) : (
    <ReadMoreLink
      title="app.chats.strugglingAvoidance.continue"
      onPress={() => setIsExpanded(true)}
    />
  )
}
