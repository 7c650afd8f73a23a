import { yupResolver } from '@hookform/resolvers/yup'
import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Form } from '@/ui/form/Form'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { passwordValidationSchema } from '../../authentication/validation/passwordValidationSchema'
import { BiometricsAuthButton } from '../components/BiometricsAuthButton'
import type { BiometricsAuthButtonProps } from '../components/BiometricsAuthButton'

const texts = 'app.settings.personalDetailsSecurity'

type Props = {
  /** Only there if a finger or a face can stand in for the password. */
  biometry?: BiometricsAuthButtonProps
  isChecking: boolean
  onSubmit: (password: string) => void
  navigateToReset: () => void
}

function titleFor(biometryName?: string) {
  const first = I18n.t(`${texts}.title.first`)
  return biometryName ? `${first} ${I18n.t(`${texts}.title.second`, { biometryName })}` : first
}

/** Where the user proves again who they are, before personal details show. */
export function PersonalDetailsSecurity(props: Props) {
  const { biometry, isChecking, onSubmit, navigateToReset } = props
  const form = useForm({
    defaultValues: { password: '' },
    mode: 'all',
    resolver: yupResolver(passwordValidationSchema),
  })
  const submit = form.handleSubmit(({ password }) => {
    if (!isChecking) onSubmit(password)
  })

  // The way back from the details leads here, where the password must not lie ready.
  const { reset } = form
  useFocusEffect(useCallback(() => reset(), [reset]))

  return (
    <SettingsPage>
      <LocalisedText verbatim={titleFor(biometry?.name)} typography="descriptionSemiBold" />
      <Form form={form}>
        <View style={styles.row}>
          <FormTextInput
            name="password"
            testID="password"
            inputName={`${texts}.password.name`}
            placeholder={`${texts}.password.placeholder`}
            autoComplete="current-password"
            containerStyle={styles.field}
            onSubmitEditing={submit}
            secureTextEntry
          />
          {biometry && <BiometricsAuthButton {...biometry} />}
        </View>
      </Form>
      <TextLink
        onPress={navigateToReset}
        style={styles.link}
        title="app.login.signIn.forgotPassword"
      />
      <View style={styles.end}>
        <PrimaryButton
          isActive={form.formState.isValid && !isChecking}
          isLoading={isChecking}
          onPress={submit}
          title={`${texts}.details`}
        />
      </View>
    </SettingsPage>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  field: { flex: 1 },
  link: { alignSelf: 'flex-start' },
  end: { marginTop: 'auto' },
})
