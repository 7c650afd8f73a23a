import { formatCalendarDate } from '@/core/time/dates'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import { ScrollingPage } from '../components/ScrollingPage'
import { toAnswerText } from '../formAnswer'
import { QuestionTitle } from './QuestionTitle'
import type { QuestionProps } from './types'

export const DateQuestion = (props: QuestionProps) => (
  <ScrollingPage>
    <QuestionTitle title={props.questionTitle} />
    <DatePicker
      placeholder="app.general.enterDate"
      value={toAnswerText(props.questionAnswer)}
      disabled={props.isBusy}
      onChange={(date) => props.setQuestionAnswer({ value: formatCalendarDate(date) })}
      testID="DateQuestion"
    />
  </ScrollingPage>
)
