import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Logo } from '@/ui/pictures/Logo'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem, vrem } from '@/ui/theme/units'
import { ChatText } from '../components/ChatText'
import { ReadMoreLink } from '../components/ReadMoreLink'
import { SideEffectsFatigue } from './SideEffectsFatigue'

const TEXTS = 'app.chats.fatigueManaging'
const tips = (
  ['first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh', 'eighth', 'ninth'] as const
).map((ordinal) => `${TEXTS}.advice.${ordinal}` as const)

const FirstTip = () => (
  <View style={styles.lines}>
    <ChatText translationKey={`${TEXTS}.tips`} font="semiBold" />
    <ChatText translationKey={tips[0]} />
  </View>
)

const AllTips = () => (
  <>
    <View style={styles.lines}>
      {tips.map((tip) => (
        <ChatText key={tip} translationKey={tip} />
      ))}
    </View>
    <ChatText translationKey={`${TEXTS}.footer`} />
    <View style={styles.logo}>
      <Logo size={vrem(140)} />
    </View>
  </>
)

/** A short article on living with fatigue, which unfolds in its bubble. */
export function FatigueManaging() {
  const [isExpanded, setIsExpanded] = useState(false)
  return (
    <>
      <View style={styles.lines}>
        <LocalisedText translationKey={`${TEXTS}.tag`} typography="extraSmallDescription" />
        <LocalisedText translationKey={`${TEXTS}.header`} typography="h2" color="primary_purple" />
        <LocalisedText translationKey={`${TEXTS}.author`} typography="smallDescriptionItalic" />
      </View>
      <ChatText translationKey={`${TEXTS}.bodyDescription`} />
      {isExpanded ? <AllTips /> : <FirstTip />}
      <View>
        <ReadMoreLink
          title={isExpanded ? `${TEXTS}.collapse` : `${TEXTS}.continueReading`}
          onPress={() => setIsExpanded(!isExpanded)}
        />
        <SideEffectsFatigue />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  lines: { gap: rem(6) },
  logo: { alignItems: 'center' },
})
