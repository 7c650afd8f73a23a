import { StyleSheet, View } from 'react-native'

import { CancelButton } from '@/ui/buttons/CancelButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { VerticalSpacing } from '@/ui/theme/spacing'

type Props = { canSave: boolean; onSave: () => void; onClose: () => void; saveTestID?: string }

/** The end of a page whose changes count only once they are saved. */
export const SaveAndClose = ({ canSave, onSave, onClose, saveTestID }: Props) => (
  <View style={styles.end}>
    <PrimaryButton
      isActive={canSave}
      onPress={onSave}
      testID={saveTestID}
      title="app.general.save"
    />
    <CancelButton label="app.general.close" onPress={onClose} />
  </View>
)

const styles = StyleSheet.create({ end: { marginTop: 'auto', gap: VerticalSpacing.xs } })
