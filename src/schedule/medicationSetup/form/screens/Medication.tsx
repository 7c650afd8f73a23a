import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { ScrollView } from 'react-native'

import { formatCalendarDate, isDateAfter } from '@/core/time/dates'
import { Form } from '@/ui/form/Form'
import { useNewerValues } from '@/ui/form/useNewerValues'
import type { PickerOption } from '@/ui/pickers/options'
import { FieldsScroll } from '@/ui/scroll/FieldsScroll'
import { ScrollWithHint } from '@/ui/scroll/ScrollWithHint'
import { Sight } from '@/ui/scroll/Sight'
import { AlertText } from '@/ui/text/AlertText'
import { appColors } from '@/ui/theme/colors'
import { defaultScrollPadding, Spacing } from '@/ui/theme/spacing'
import type { MedicationFormValues } from '../../../carePlan/types'
import { DoseFields } from '../../components/DoseFields'
import { medicationScreenSidePadding } from '../../layout'
import type { EditedValues } from '../../types'
import { useJudgedForm } from '../../validation/useJudgedForm'
import { validateMedication } from '../../validation/validateMedication'
import { ErrorSubmissionEffect } from '../components/ErrorSubmissionEffect'
import { MedicationActions } from '../components/MedicationActions'
import { MedicationHeading } from '../components/MedicationHeading'
import { MoreDetails } from '../components/MoreDetails'
import { ScheduleFields } from '../components/ScheduleFields'
import { isChanged } from '../isChanged'
import type { LastDay } from '../lastDay'
import { withNewerMedication } from '../withNewerMedication'

const TEXTS = 'app.mycare.medicationScreen'

type Props = {
  medication: MedicationFormValues
  initialValues: EditedValues
  /** On which it ends when it is stopped. */
  lastDay: LastDay
  howToTakeMethods: readonly PickerOption[]
  areNotesDisabled: boolean
  isSaving: boolean
  onBack: () => void
  onSave: (values: EditedValues) => void
  onComplete: () => void
  onDelete: () => void
}

export function Medication({ medication, initialValues, ...props }: Props) {
  const page = useRef<ScrollView>(null)
  const { form, values, errors, isValid } = useJudgedForm(initialValues, (edited) =>
    validateMedication(edited, { medication, initialValues }, formatCalendarDate(new Date())),
  )
  useNewerValues(form, initialValues, withNewerMedication)
  const isPaused = !isDateAfter(initialValues.startDate) && isDateAfter(values.startDate)

  return (
    <Sight scroll={page}>
      <ScrollWithHint
        ref={page}
        Scroll={FieldsScroll}
        bottomOffset={defaultScrollPadding}
        contentContainerStyle={styles.content}
        style={styles.page}
        testID="MedicationAddView"
      >
        <ErrorSubmissionEffect
          submitCount={form.formState.submitCount}
          isValid={isValid}
          onSubmissionError={() => page.current?.scrollTo({ y: 0, animated: true })}
        >
          <AlertText
            translationKey={`${TEXTS}.error`}
            typography="smallDescriptionSemiBold"
            color="accent_redAlert"
            marginTop={Spacing.l}
          />
        </ErrorSubmissionEffect>
        <MedicationHeading medication={medication} />
        <Form form={form}>
          <DoseFields
            dose={{
              inputName: `${TEXTS}.dosage.name`,
              inputNameOptions: { dosage: values.dosageUnit || 'XX' },
              placeholder: `${TEXTS}.dosage.placeholder`,
            }}
            unit={{
              fieldName: `${TEXTS}.dosageUnit.name`,
              placeholder: `${TEXTS}.dosageUnit.placeholder`,
              title: `${TEXTS}.dosageUnit.title`,
              testID: 'DosageUnitDropdown',
            }}
          />
          <ScheduleFields values={values} errors={errors} />
          <MoreDetails
            howToTakeMethods={props.howToTakeMethods}
            areNotesDisabled={props.areNotesDisabled}
            hasNotes={initialValues.notes !== ''}
          />
        </Form>
        <MedicationActions
          medication={medication}
          canSave={isChanged(values, initialValues) && !props.isSaving}
          canComplete={!isDateAfter(medication.startDate)}
          lastDay={props.lastDay}
          pausedUntil={isPaused ? values.startDate : undefined}
          onBack={props.onBack}
          onSave={form.handleSubmit(props.onSave)}
          onComplete={props.onComplete}
          onDelete={props.onDelete}
        />
      </ScrollWithHint>
    </Sight>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: appColors.background_purple_3 },
  content: { paddingHorizontal: medicationScreenSidePadding, paddingBottom: Spacing.xxl },
})
