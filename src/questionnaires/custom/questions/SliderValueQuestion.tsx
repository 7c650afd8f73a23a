import { StyleSheet, View } from 'react-native'

import { useMeasuredHeight } from '@/ui/hooks/useMeasuredHeight'
import { VerticalSliderContainer } from '@/ui/slider/VerticalSliderContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { textSize } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'
import { scaleAnswer, scaleLabel } from '../../spokenScale'
import { ScrollingPage } from '../components/ScrollingPage'
import { toAnswerText } from '../formAnswer'
import type { CustomQuestionnaireRangeBound } from '../types'
import { QuestionTitle } from './QuestionTitle'
import type { QuestionProps } from './types'

const DEFAULT_SLIDER_VALUE = '00'
// Finer steps than these could not be told apart on the track.
const MOST_DEGREES = 100
const flatTrack = [appColors.primary_plum, appColors.primary_plum]

type Props = QuestionProps & {
  questionSubtitle?: string
  minimum: CustomQuestionnaireRangeBound
  maximum: CustomQuestionnaireRangeBound
}

const EndOfScale = ({ label }: { label: string }) => (
  <LocalisedText verbatim={label} typography="description" textAlign="center" />
)

export function SliderValueQuestion({ minimum, maximum, questionSubtitle, ...props }: Props) {
  const [height, measure] = useMeasuredHeight()
  const answer = toAnswerText(props.questionAnswer)
  const chosen = parseFloat(answer ?? '')

  return (
    <ScrollingPage>
      <QuestionTitle title={props.questionTitle} />
      <View style={styles.halves}>
        <View style={styles.legend}>
          <EndOfScale label={maximum.label} />
          <View style={styles.valueBox}>
            {!!questionSubtitle && (
              <LocalisedText
                verbatim={questionSubtitle}
                typography="smallDescription"
                color="primary_white"
                textAlign="center"
                testID="QuestionSubTitle"
              />
            )}
            <LocalisedText
              verbatim={answer ?? DEFAULT_SLIDER_VALUE}
              font="semiBold"
              color="primary_white"
              textAlign="center"
              adjustsFontSizeToFit
              numberOfLines={1}
              style={styles.value}
            />
          </View>
          <EndOfScale label={minimum.label} />
        </View>
        <View onLayout={measure} style={styles.half} testID="SliderHalf">
          {height > 0 && (
            <VerticalSliderContainer
              accessibilityLabel={scaleLabel(props.questionTitle, minimum, maximum)}
              width={rem(130)}
              height={height}
              cursorSize={rem(50)}
              minValue={minimum.value}
              maxValue={maximum.value}
              numberOfDegrees={Math.min(Math.max(maximum.value, 1), MOST_DEGREES)}
              topLabelText={String(maximum.value)}
              bottomLabelText={String(minimum.value)}
              colors={flatTrack}
              cursorIconStatic
              isValueLabelVisible={false}
              value={Number.isNaN(chosen) ? (maximum.value + minimum.value) / 2 : chosen}
              valueText={scaleAnswer(answer)}
              disabled={props.isBusy}
              onChange={(value) => props.setQuestionAnswer({ value })}
              wrapperStyle={StyleSheet.absoluteFill}
            />
          )}
        </View>
      </View>
    </ScrollingPage>
  )
}

const styles = StyleSheet.create({
  halves: { flexGrow: 1, flexDirection: 'row', minHeight: rem(220) },
  half: { width: '50%' },
  legend: {
    width: '50%',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.s,
    paddingVertical: Spacing.s,
  },
  valueBox: {
    width: rem(140),
    padding: Spacing.s,
    borderRadius: rem(12),
    backgroundColor: appColors.primary_plum,
  },
  value: { fontSize: textSize(45) },
})
