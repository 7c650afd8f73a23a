import { PrimaryButton } from '../buttons/PrimaryButton'
import { rem } from '../theme/units'

/** Closes a list in the builds of the phones' end-to-end tests, where picking leaves it open. */
export const DoneButton = (props: { onPress: () => void; testID?: string }) => (
  <PrimaryButton
    {...props}
    title="app.general.done"
    externalStyles={{ marginTop: 0, minWidth: rem(120) }}
  />
)
