import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { object, string } from 'yup'

import type { TranslationKey } from '@/i18n/types'
import type { SuggestedLogEntry } from '@/settings/feedback/types'
import { CancelButton } from '@/ui/buttons/CancelButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { Spacing } from '@/ui/theme/spacing'
import { textSize } from '@/ui/theme/typography'

const TWO_LINES = textSize(75)

const getAddNewLogEntryValidationScheme = (message: TranslationKey) =>
  object({ newLogEntry: string().required(message) })

type Props = {
  kind: SuggestedLogEntry
  isSending: boolean
  onSubmit: (text: string) => void
  onCancel: () => void
}

export function SuggestionForm({ kind, isSending, onSubmit, onCancel }: Props) {
  const texts = `app.logs.addNewLogEntryModal.${kind}.content` as const
  const form = useForm({
    defaultValues: { newLogEntry: '' },
    resolver: yupResolver(getAddNewLogEntryValidationScheme(`${texts}.empty`)),
  })

  return (
    <Form form={form}>
      <FormTextInput
        name="newLogEntry"
        autoComplete="off"
        autoCorrect={false}
        maxInputHeightThreshold={TWO_LINES}
        multiline
        multilineBaseHeight={TWO_LINES}
        placeholder={`${texts}.inputPlaceholder`}
      />
      <PrimaryButton
        disabled={isSending}
        externalStyles={styles.submit}
        isLoading={isSending}
        onPress={form.handleSubmit(({ newLogEntry }) => onSubmit(newLogEntry))}
        title={`${texts}.add`}
      />
      <CancelButton onPress={onCancel} />
    </Form>
  )
}

const styles = StyleSheet.create({ submit: { width: '100%', marginBottom: Spacing.s } })
