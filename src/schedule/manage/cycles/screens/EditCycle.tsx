/*
 * Shows a form for moving the start of one cycle. It keeps no date of its own: a picked date goes
 * out through onChange and comes back as editCycleStartDate. Saving takes two steps, since the
 * save button just opens a question and the submit callback runs from its confirmation.
 */
import { StyleSheet } from 'react-native'

import { CancelButton } from '@/ui/buttons/CancelButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { useModal } from '@/ui/modal/useModal'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'

/**
 * Prefix of the translation keys below, except for the shared save and confirm labels.
 */
const texts = 'app.mycare.editCycle'

type Props = {
  cycleNumber: number
  editCycleStartDate: string
  onChange: (startDate: string) => void
  onSubmit: () => void
  goBack: () => void
}

export function EditCycle({ cycleNumber, editCycleStartDate, onChange, onSubmit, goBack }: Props) {
  // Holds the open state of the confirmation; its frame props are spread into ConfirmModal.
  const question = useModal()

  // onSubmit is handed to closeThen rather than called directly, so that closing the question and
  // submitting stay one action. The cancel button skips the question and goes straight back.
  return (
    <ScreenContainer containerStyles={styles.content} contentWrapperType="ScrollView">
      <LocalisedText
        translationKey={`${texts}.title`}
        options={{ cycleNumber }}
        typography="h2"
        role="heading"
      />
      <LocalisedText translationKey={`${texts}.text`} typography="description" />
      <DatePicker
        onChange={onChange}
        placeholder={`${texts}.start`}
        testID="StartDate"
        value={editCycleStartDate}
      />
      <PrimaryButton onPress={question.open} title="app.general.save" />
      <CancelButton onPress={goBack} />
      <ConfirmModal
        {...question.frame}
        title={`${texts}.modalTitle`}
        confirmText="app.general.confirm"
        onConfirm={() => question.closeThen(onSubmit)}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ content: { gap: Spacing.s, paddingVertical: Spacing.xl } })
