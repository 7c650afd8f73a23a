import { StyleSheet, TouchableOpacity, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { useStepShield } from '@/ui/touch/useStepShield'
import { describeStep, FINISHED_STEP } from '../steps'
import type { TutorialStep } from '../steps'

type ButtonProps = { label: TranslationKey; onPress: () => void; testID?: string }

const StepButton = ({ label, ...touchable }: ButtonProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.button} {...touchable}>
    <LocalisedText translationKey={label} color="primary_white" typography="descriptionSemiBold" />
  </TouchableOpacity>
)

type Props = { step: TutorialStep; onNext: () => void; onPrevious: () => void; onClose: () => void }

export function TutorialMessage({ step, onNext, onPrevious, onClose }: Props) {
  useStepShield(step)
  const { title, text } = describeStep(step)
  const isLast = step.id + 1 === FINISHED_STEP
  return (
    <View style={styles.bubble} testID="tutorialMessage">
      <LocalisedText
        translationKey="app.tutorial.step"
        options={{ currentStep: title }}
        color="primary_white"
        role="heading"
        typography="descriptionSemiBold"
      />
      <LocalisedText
        verbatim={text}
        color="primary_white"
        marginTop={VerticalSpacing.s}
        typography="smallDescription"
      />
      <View style={styles.buttons}>
        {step.id > 0 ? <StepButton label="app.general.previous" onPress={onPrevious} /> : <View />}
        <StepButton
          label={isLast ? 'app.tutorial.finish' : 'app.general.next'}
          onPress={onNext}
          testID="tutorialNextButton"
        />
      </View>
      <CloseButton
        color="primary_white"
        onPress={onClose}
        style={styles.close}
        testID="closeTutorialButton"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bubble: {
    padding: Spacing.l,
    paddingBottom: Spacing.s,
    borderRadius: rem(20),
    backgroundColor: appColors.primary_green,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -Spacing.s },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Spacing.s },
  close: { position: 'absolute', top: 0, right: 0, padding: Spacing.l },
})
