import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'

import type { CancerTypeRecord } from '@/accounts/profile/cancerTypes/types'
import { Form } from '@/ui/form/Form'
import { useNewerValues } from '@/ui/form/useNewerValues'
import { SaveAndClose } from '@/ui/settingsPage/SaveAndClose'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { cancerAndPersonalDetailsValidationSchema } from '../cancerAndPersonalDetailsValidationSchema'
import { CancerHistoryFields } from '../components/CancerHistoryFields'
import { PersonalFields } from '../components/PersonalFields'
import { profileChange, withNewerDetails } from '../details'
import type { Details } from '../details'

type Props = {
  catalogue: CancerTypeRecord[]
  known: Details
  isSaving: boolean
  onSubmit: (details: Details) => void
  onClose: () => void
}

export function CancerAndPersonalDetails(props: Props) {
  const { catalogue, known, isSaving, onSubmit, onClose } = props
  const form = useForm<Details>({
    defaultValues: known,
    mode: 'all',
    resolver: yupResolver(cancerAndPersonalDetailsValidationSchema),
  })
  useNewerValues(form, known, (typed, renewal) => withNewerDetails(typed, renewal, catalogue))
  const [today] = useState(() => new Date())
  // The form's own mark would count the fields of a type that was added and removed again.
  const isChanged = useWatch({
    control: form.control,
    compute: (now) => Object.keys(profileChange(now, known)).length > 0,
  })

  return (
    <SettingsPage
      scrollTestID="cancerAndPersonalDetailsScrollView"
      testID="cancerAndPersonalDetailsView"
    >
      <Form form={form}>
        <CancerHistoryFields catalogue={catalogue} today={today} />
        <PersonalFields today={today} />
      </Form>
      <SaveAndClose
        canSave={form.formState.isValid && isChanged}
        isSaving={isSaving}
        onClose={onClose}
        onSave={form.handleSubmit(onSubmit)}
      />
    </SettingsPage>
  )
}
