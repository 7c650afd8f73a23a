import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { VerticalSliderContainer } from '@/ui/slider/VerticalSliderContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { scaleAnswer, scaleLabel } from '../../spokenScale'
import type { SeverityDegree, StandardQuestion, StepProps } from '../types'
import { StepPage } from './StepPage'
import { StepsFooter } from './StepsFooter'
import { StepsHeader } from './StepsHeader'
import { useBusyNext } from './useBusyNext'

const texts = 'app.questionnaire.EQ5D.questions.HEALTH_TODAY'
const MIDDLE = 50

type Props = StepProps & { question: StandardQuestion }

const EndOfScale = ({ degree }: { degree?: SeverityDegree }) =>
  degree?.text && (
    <LocalisedText translationKey={degree.text} typography="smallDescription" textAlign="center" />
  )

export function EQ5DHealthToday({ question, selectedAnswer: value, ...props }: Props) {
  const { severityDegrees = [] } = question
  const isChosen = value !== undefined
  const answer = isChosen ? `${value}%` : null
  const next = useBusyNext(props.onNextPress)
  return (
    <StepPage
      footer={
        <StepsFooter
          {...next}
          isLastStep
          isNextButtonActive={isChosen}
          onBackPress={props.onBackPress}
        />
      }
      isDragged
    >
      <StepsHeader question={question} amountOfSteps={props.amountOfSteps} />
      <LocalisedText
        translationKey={`${texts}.description`}
        typography="description"
        textAlign="center"
        marginVertical={Spacing.m}
      />
      <View style={styles.row}>
        <View style={styles.legend}>
          <EndOfScale degree={severityDegrees[0]} />
          <View style={styles.valueBox}>
            <LocalisedText
              translationKey={`${texts}.subtitle`}
              typography="smallDescription"
              color="primary_white"
              textAlign="center"
            />
            <LocalisedText
              verbatim={answer ?? '_'}
              typography="screenTitle"
              color="primary_white"
              textAlign="center"
            />
          </View>
          <EndOfScale degree={severityDegrees.at(-1)} />
        </View>
        <VerticalSliderContainer
          accessibilityLabel={scaleLabel(
            I18n.t(`${texts}.subtitle`),
            { value: 0, label: I18n.t(`${texts}.severity.worst`) },
            { value: 100, label: I18n.t(`${texts}.severity.best`) },
          )}
          width={rem(130)}
          height={rem(340)}
          cursorSize={50}
          minValue={0}
          maxValue={100}
          numberOfDegrees={severityDegrees.length}
          unit="%"
          value={value ?? MIDDLE}
          valueText={scaleAnswer(answer)}
          disabled={next.isLoading}
          hideSliderLabels
          disableValueLabelStyles
          valueLabelLeftPadding={Spacing.xs}
          wrapperStyle={styles.scale}
          onChange={props.onSelectAnswer}
        />
      </View>
    </StepPage>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  legend: { width: '55%', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.s },
  // In large text the label beside the cursor outgrows the slider, whose left side is empty.
  scale: { marginLeft: -Spacing.l, marginRight: Spacing.l },
  valueBox: {
    width: rem(130),
    padding: Spacing.m,
    gap: Spacing.xs,
    borderRadius: rem(12),
    backgroundColor: appColors.primary_plum,
  },
})
