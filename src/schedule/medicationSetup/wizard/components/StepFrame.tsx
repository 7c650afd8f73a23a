import { useRef } from 'react'
import type { ComponentRef, PropsWithChildren } from 'react'
import type { FieldValues, UseFormReturn } from 'react-hook-form'
import { Keyboard, StyleSheet } from 'react-native'
import Animated, { FadeOut, SlideInLeft, SlideInRight } from 'react-native-reanimated'

import type { TranslationKey } from '@/i18n/types'
import { Form } from '@/ui/form/Form'
import { ContentWrapper } from '@/ui/screen/ContentWrapper'
import { useAsHeading } from '@/ui/text/MeetHeading'
import { medicationScreenSidePadding } from '../../layout'
import type { StepAnswers, StepProps } from '../stepsData'
import { AddMedicationSummary } from './AddMedicationSummary'
import { MedicationNavigator } from './MedicationNavigator'

type Props<Values extends FieldValues> = PropsWithChildren<{
  step: StepProps
  form: UseFormReturn<Values>
  isValid: boolean
  toAnswers: (values: Values) => StepAnswers
  nextButtonText?: TranslationKey
  standsStill?: boolean
  testID?: string
}>

/** The fields of a step between the summary and the buttons. */
export function StepFrame<Values extends FieldValues>(props: Props<Values>) {
  const { step, form, toAnswers } = props
  const motion = { entering: step.navigateBack ? SlideInLeft : SlideInRight, exiting: FadeOut }
  const summary = useRef<ComponentRef<typeof AddMedicationSummary>>(null)
  // It is reported after the questions, and so is the title only of a step without any.
  useAsHeading(summary)
  const submit = form.handleSubmit((values) => {
    Keyboard.dismiss()
    step.onNextPress(toAnswers(values))
  })

  return (
    <ContentWrapper contentWrapperType="KeyboardAwareScrollView" styles={styles.column}>
      <AddMedicationSummary ref={summary} />
      <Animated.View {...(!props.standsStill && motion)} style={styles.fields}>
        <Form form={form} testID={props.testID}>
          {props.children}
        </Form>
      </Animated.View>
      <MedicationNavigator
        onBackPress={step.onBackPress}
        onNextPress={submit}
        onCancelPress={step.leaveAddMedication}
        isBusy={form.formState.isSubmitting}
        isNextButtonActive={props.isValid}
        nextButtonText={props.nextButtonText}
      />
    </ContentWrapper>
  )
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, paddingHorizontal: medicationScreenSidePadding },
  fields: { flexGrow: 1 },
})
