import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet } from 'react-native'

import { KeyboardDismissButton } from '@/ui/buttons/KeyboardDismissButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Form } from '@/ui/form/Form'
import { useNewerValues } from '@/ui/form/useNewerValues'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { withNewerAppointment } from '../appointmentChange'
import { appointmentValidationSchema } from '../appointmentValidationSchema'
import { AppointmentStartFields } from '../components/AppointmentStartFields'
import { AppointmentTypeFields } from '../components/AppointmentTypeFields'
import { DoctorQuestionsField } from '../components/DoctorQuestionsField'
import { MoreDetails } from '../components/MoreDetails'
import { useProposedTimes } from '../components/useProposedTimes'
import type { AppointmentFormValues } from '../formValues'

const texts = 'app.mycare.addAppointment'

type Props = {
  initialValues: AppointmentFormValues
  isEditMode: boolean
  /** Without it, notes that are there already can still be read. */
  enableNotes: boolean
  onSubmit: (values: AppointmentFormValues) => void
  onDeletePress: () => void
}

export function AddAppointment(props: Props) {
  const { initialValues, isEditMode, enableNotes } = props
  const form = useForm({
    defaultValues: initialValues,
    mode: 'all',
    resolver: yupResolver(appointmentValidationSchema),
  })
  useNewerValues(form, initialValues, withNewerAppointment)
  useProposedTimes(form, !isEditMode)
  const hasNotes = initialValues.notes !== ''

  return (
    <>
      <ScreenContainer
        containerStyles={styles.content}
        contentWrapperType="KeyboardAwareScrollView"
        testID="AddAppointmentForm"
      >
        <Form form={form}>
          <AppointmentTypeFields isFixed={isEditMode} />
          <AppointmentStartFields />
          <DoctorQuestionsField />
          {(enableNotes || hasNotes) && (
            <FormTextInput
              name="notes"
              testID="AppointmentNotes"
              autoCapitalize="sentences"
              editable={enableNotes}
              inputName={`${texts}.notes.name`}
              placeholder={`${texts}.notes.placeholder`}
              multiline
              multilineBaseHeight={rem(80)}
              maxInputHeightThreshold={rem(200)}
              validateOnTouchImmediately
            />
          )}
          <MoreDetails />
          <PrimaryButton
            isActive={form.formState.isValid}
            onPress={form.handleSubmit(props.onSubmit)}
            testID="SubmitButton"
            title={isEditMode ? 'app.general.save' : `${texts}.continue`}
          />
        </Form>
        {isEditMode && (
          <TextLink
            onPress={props.onDeletePress}
            role="button"
            style={styles.delete}
            title={`${texts}.delete`}
          />
        )}
      </ScreenContainer>
      <KeyboardDismissButton screenHasBottomNavigation testID="dismiss-keyboard-button" />
    </>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.xxl },
  delete: { marginTop: Spacing.s },
})
