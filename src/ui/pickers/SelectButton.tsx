import { PrimaryButton } from '../buttons/PrimaryButton'
import { useCloseSheet } from '../sheets/closing'

/** Closes the sheet that it lies in; the choice was taken before. */
export function SelectButton({ testID }: { testID?: string }) {
  const close = useCloseSheet()
  return (
    <PrimaryButton
      title="app.general.select"
      onPress={close}
      externalStyles={{ marginTop: 20 }}
      testID={testID && `${testID}SelectButton`}
    />
  )
}
