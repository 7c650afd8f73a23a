import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { BotBubble } from '../components/BotBubble'
import { ChatScroll } from '../components/ChatScroll'
import { ChatText } from '../components/ChatText'
import { ReplyButton } from '../components/ReplyButton'
import { ReplyRow } from '../components/ReplyRow'
import { chatBotFlowNamesScheme } from '../flowTexts'
import type { OfferedFlow } from '../types'

type Props = {
  userFirstName: string
  chatBotFlowsList: OfferedFlow[]
  onOptionPress: (flow: OfferedFlow) => void
  onClosePress: () => void
}

/** Asks which of several waiting chats to read. */
export function MultipleChatBotFlows({ userFirstName, chatBotFlowsList, ...presses }: Props) {
  useLocale()
  return (
    <ChatScroll>
      <BotBubble hasTail={false}>
        <ChatText
          translationKey="app.chats.multipleChatBotFlows.title"
          options={{ userFirstName }}
        />
        <ChatText translationKey="app.chats.multipleChatBotFlows.subtitle" />
      </BotBubble>
      <BotBubble>
        <ChatText translationKey="app.chats.multipleChatBotFlows.selectItem" />
      </BotBubble>
      {chatBotFlowsList.map((flow) => (
        <ReplyRow key={flow}>
          <ReplyButton
            label="app.chats.multipleChatBotFlows.chatName"
            options={{ chatName: I18n.t(chatBotFlowNamesScheme[flow]) }}
            onPress={() => presses.onOptionPress(flow)}
          />
        </ReplyRow>
      ))}
      <ReplyRow>
        <ReplyButton label="app.chats.multipleChatBotFlows.quit" onPress={presses.onClosePress} />
      </ReplyRow>
    </ChatScroll>
  )
}
