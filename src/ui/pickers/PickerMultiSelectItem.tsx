import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet, View } from 'react-native'

import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import { findTitle } from './options'
import type { Identity, PickerOption } from './options'

type Props = {
  id: Identity
  idToTitleScheme: readonly PickerOption[]
  onPress: (identity: Identity) => void
  testID?: string
}

/** One of several choices, under its field, with a button that takes it back. */
export function PickerMultiSelectItem({ id, idToTitleScheme, onPress, testID }: Props) {
  const title = findTitle(idToTitleScheme, id) ?? String(id)
  return (
    <View style={styles.chip}>
      <LocalisedText verbatim={title} typography="smallDescription" style={styles.title} />
      <Pressable
        accessibilityLabel={`Remove ${title}`}
        accessibilityRole="button"
        onPress={() => onPress(id)}
        style={styles.remove}
        testID={`${testID}_${id}`}
      >
        <X color={appColors.primary_blue} size={rem(18)} strokeWidth={3} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: 8,
    paddingLeft: rem(16),
    borderColor: appColors.border_gray_1,
    borderRadius: 22,
    borderWidth: 1,
    backgroundColor: appColors.background_white,
  },
  title: { flexShrink: 1, paddingVertical: 8 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
