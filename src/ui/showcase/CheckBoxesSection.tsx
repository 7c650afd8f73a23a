import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { boolean, object } from 'yup'

import { Form } from '../form/Form'
import { CheckBox } from '../inputs/CheckBox'
import { FormCheckBox } from '../inputs/FormCheckBox'
import { LocalisedText } from '../text/LocalisedText'

const schema = object({ terms: boolean().oneOf([true]) })

export function CheckBoxesSection() {
  const [isTicked, setIsTicked] = useState(false)
  const toggle = () => setIsTicked(!isTicked)
  const form = useForm({
    defaultValues: { terms: false },
    mode: 'all',
    resolver: yupResolver(schema),
  })

  return (
    <>
      <CheckBox isActive={isTicked} onPress={toggle} testID="news">
        <LocalisedText
          translationKey="app.login.signUp.fields.getReports"
          typography="smallDescription"
        />
      </CheckBox>
      <Form form={form}>
        <FormCheckBox name="terms">
          <LocalisedText verbatim="Outlined once it was unticked" />
        </FormCheckBox>
      </Form>
      <CheckBox isActive onPress={toggle} activeCheckBoxBackground="primary_blue" disabled>
        <LocalisedText verbatim="Takes no press" />
      </CheckBox>
      <CheckBox isActive={isTicked} onPress={toggle} accessibilityLabel="Without a text" />
    </>
  )
}
