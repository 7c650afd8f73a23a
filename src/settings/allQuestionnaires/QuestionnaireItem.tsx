import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { dayWrittenIn } from '@/core/time/dates'
import { formatPaddedDate } from '@/core/time/formats'
import { questionnaireName } from '@/questionnaires/questionnaireName'
import type { AnsweredQuestionnaire } from '@/questionnaires/types'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { useUnfolding } from '@/ui/scroll/useUnfolding'
import { bands } from '@/ui/settingsPage/bands'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import { answerLine, questionLine } from './answerLines'

// The day that is written, as in the schedule: midnight in UTC is the evening before in America.
const formatEventDay = (date: string) => formatPaddedDate(dayWrittenIn(date))

export function QuestionnaireItem({ questionnaireType, date, logs }: AnsweredQuestionnaire) {
  const [isExpanded, setIsExpanded] = useState(false)
  const item = useUnfolding(isExpanded)
  const Angle = isExpanded ? ChevronDown : ChevronRight
  const toggle = () => {
    animateNextLayout()
    setIsExpanded(!isExpanded)
  }

  return (
    <View ref={item}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={toggle}
        style={[bands.row, !isExpanded && styles.closed]}
      >
        <LocalisedText
          verbatim={`${questionnaireName(questionnaireType)}, ${formatEventDay(date)}`}
          typography="description"
          style={bands.label}
        />
        <Angle color={appColors.primary_blueOpaque} size={rem(22)} />
      </TouchableOpacity>
      {isExpanded && (
        <View style={styles.answers}>
          {logs.map((log, place) => (
            <View key={log.logId}>
              <LocalisedText
                verbatim={questionLine(questionnaireType, log, place)}
                typography="smallDescriptionSemiBold"
              />
              <LocalisedText verbatim={answerLine(log)} typography="smallDescription" />
            </View>
          ))}
          {logs.length === 0 && (
            <LocalisedText
              translationKey="app.settings.allQuestionnaires.EQ5D.notCompleted"
              typography="smallDescriptionItalic"
            />
          )}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  closed: { borderBottomColor: appColors.background_white },
  answers: { gap: vrem(15), padding: Spacing.l, backgroundColor: appColors.background_white },
})
