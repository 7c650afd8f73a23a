import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { rem } from '@/ui/theme/units'
import { BotBubble } from '../components/BotBubble'
import { ChatTurn } from '../components/ChatScroll'
import { ChatText } from '../components/ChatText'
import { ReplyButton } from '../components/ReplyButton'
import { ReplyRow } from '../components/ReplyRow'
import { useMessageToTeam } from './useMessageToTeam'

type Props = {
  message: string
  onChange: (message: string) => void
  texts: 'app.chats.anythingElse' | 'app.chats.neutralConversation'
  /** What the bot adds to its thanks for a message that has arrived. */
  afterThanks?: ReactNode
  /** The user is offered to leave without writing. */
  onDecline?: () => void
  onQuit: () => void
}

/** Where the user writes to the team from within a chat. */
export function MessageForm({ message, texts, onDecline, ...props }: Props) {
  const { send, canSend, isMessageSent } = useMessageToTeam(message)
  return (
    <>
      <CustomTextInput
        containerStyle={styles.field}
        maxInputHeightThreshold={Infinity}
        multiline
        multilineBaseHeight={100}
        onChangeText={props.onChange}
        placeholder={`${texts}.inputPlaceholder`}
        testID="chatbotQuestionTextfield"
        value={message}
      />
      <ReplyRow>
        {onDecline && (
          <ReplyButton
            label="app.chats.anythingElse.no"
            disabled={isMessageSent}
            onPress={onDecline}
          />
        )}
        <ReplyButton
          label={isMessageSent ? 'app.chats.anythingElse.sent' : 'app.chats.anythingElse.send'}
          isChosen={isMessageSent}
          disabled={!canSend}
          onPress={send}
        />
      </ReplyRow>
      {isMessageSent && (
        <ChatTurn>
          <BotBubble role="alert">
            <ChatText translationKey={`${texts}.thanks`} testID="thankYouReportSent" />
            {props.afterThanks}
          </BotBubble>
          <ReplyRow>
            <ReplyButton label={`${texts}.quit`} onPress={props.onQuit} />
          </ReplyRow>
        </ChatTurn>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  field: { marginTop: rem(10), marginBottom: rem(10) },
})
