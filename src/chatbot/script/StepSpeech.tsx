import type { ComponentType, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { rem } from '@/ui/theme/units'
import { BotBubble } from '../components/BotBubble'
import { ChatText } from '../components/ChatText'
import type { Paragraph, Step } from './types'

/** What draws each thing that a script shows. */
export type Extras<Extra extends string> = Record<Extra, ComponentType>

type Props<Extra extends string> = PropsWithChildren<{
  says: Step<Extra>['says']
  extras: Extras<Extra>
}>

/** What the bot says in one step, above the options to answer it. */
export function StepSpeech<Extra extends string>({ says, extras, children }: Props<Extra>) {
  function draw(paragraph: Paragraph<Extra>, key: number) {
    if (typeof paragraph === 'string') return <ChatText key={key} translationKey={paragraph} />
    if ('shows' in paragraph) {
      const Shown: ComponentType = extras[paragraph.shows]
      return <Shown key={key} />
    }
    const color = paragraph.isHighlighted ? 'primary_purple' : undefined
    return (
      <View key={key} style={styles.lines}>
        {paragraph.leadIn && <ChatText translationKey={paragraph.leadIn} />}
        {paragraph.lines.map((line) => (
          <ChatText key={line} translationKey={line} color={color} />
        ))}
      </View>
    )
  }

  return (
    <View testID="chatbotStep">
      {says.map((said, index) =>
        Array.isArray(said) ? (
          <BotBubble key={index} hasTail={index === says.length - 1}>
            {said.map(draw)}
          </BotBubble>
        ) : (
          draw(said, index)
        ),
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  lines: { gap: rem(4) },
})
