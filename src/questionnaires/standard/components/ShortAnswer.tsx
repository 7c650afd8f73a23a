import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { AnswerBox } from './AnswerBox'
import type { AnswerProps } from './AnswerBox'

/** A grade in a box, with its meaning beside it where it has one. */
export function ShortAnswer(props: AnswerProps) {
  const { label, value } = props.answer
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <AnswerBox
          {...props}
          text={String(value)}
          accessibilityLabel={label && `${value}, ${I18n.t(label)}`}
          style={styles.box}
        />
      </View>
      <View aria-hidden style={styles.half}>
        {label && <LocalisedText translationKey={label} typography="description" />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
  half: { flex: 1 },
  box: { alignSelf: 'flex-end', width: 55, height: 55 },
})
