import type { PropsWithChildren } from 'react'
import { FormProvider } from 'react-hook-form'
import type { FieldValues, UseFormReturn } from 'react-hook-form'
import { View } from 'react-native'

type Props<Values extends FieldValues, Checked> = PropsWithChildren<{
  form: UseFormReturn<Values, unknown, Checked>
  testID?: string
}>

/** Holds the fields of a form, and tells password managers that they belong together. */
export const Form = <Values extends FieldValues, Checked>({
  form,
  testID,
  children,
}: Props<Values, Checked>) => (
  <FormProvider {...form}>
    <View role="form" testID={testID}>
      {children}
    </View>
  </FormProvider>
)
