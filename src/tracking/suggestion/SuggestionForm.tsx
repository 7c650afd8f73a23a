import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { object, string } from 'yup'

import type { TranslationKey } from '@/i18n/types'
import type { SuggestedLogEntry } from '@/settings/feedback/types'
import { Form } from '@/ui/form/Form'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { textRoom } from '@/ui/theme/typography'

const TWO_LINES = textRoom(75)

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
      <ModalButtons
        button={{
          title: `${texts}.add`,
          isActive: !isSending,
          isLoading: isSending,
          onPress: form.handleSubmit(({ newLogEntry }) => onSubmit(newLogEntry)),
        }}
        link={{ onPress: onCancel }}
      />
    </Form>
  )
}
