import { StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { Spacing } from '@/ui/theme/spacing'
import { AnswerBox } from './AnswerBox'
import type { AnswerProps } from './AnswerBox'

export function LongAnswer(props: AnswerProps) {
  const { label } = props.answer
  return <AnswerBox {...props} text={label ? I18n.t(label) : ''} style={styles.box} />
}

const styles = StyleSheet.create({
  box: { minHeight: 50, paddingHorizontal: Spacing.s, paddingVertical: Spacing.xs },
})
