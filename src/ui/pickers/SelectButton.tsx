import { useBottomSheet } from '@gorhom/bottom-sheet'

import { PrimaryButton } from '../buttons/PrimaryButton'

/** Closes the sheet that it lies in; the choice was taken before. */
export function SelectButton({ testID }: { testID?: string }) {
  const { close } = useBottomSheet()
  return (
    <PrimaryButton
      title="app.general.select"
      onPress={() => close()}
      externalStyles={{ marginTop: 20 }}
      testID={testID && `${testID}SelectButton`}
    />
  )
}
