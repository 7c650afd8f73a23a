import { I18n } from '@/i18n/I18n'
import { longBox } from '../../components/OptionBox'
import { AnswerBox } from './AnswerBox'
import type { AnswerProps } from './AnswerBox'

export function LongAnswer(props: AnswerProps) {
  const { label } = props.answer
  return <AnswerBox {...props} text={label ? I18n.t(label) : ''} style={longBox} />
}
