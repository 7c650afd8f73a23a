import { View } from 'react-native'

import { ProgressBar as Bar } from '@/ui/screen/ProgressBar'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { getProgressPercentage } from '../questionOrder'

type Props = { currentQuestionIndex: number; numberOfQuestions: number; isBranching: boolean }

/** Branches pass questions by, so that counting them would mislead. */
export const ProgressBar = ({ currentQuestionIndex, numberOfQuestions, isBranching }: Props) =>
  isBranching ? (
    <View testID="AnimatedProgress">
      <Bar
        backgroundColor="primary_plum"
        progress={getProgressPercentage(currentQuestionIndex, numberOfQuestions)}
      />
    </View>
  ) : (
    <LocalisedText
      translationKey="app.questionnaire.custom.progress"
      options={{ questionNumber: currentQuestionIndex + 1, numberOfQuestions }}
      typography="descriptionSemiBold"
      color="primary_plum"
      textAlign="center"
      marginTop={VerticalSpacing.l}
      testID="StepProgress"
    />
  )
