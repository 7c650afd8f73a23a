import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet, View } from 'react-native'

import { LocalisedText } from '../text/LocalisedText'
import { keyOrText } from '../text/keyOrText'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import { shownTitle } from './items'
import { dropdownTexts } from './texts'

type Props = { title: string | number; onRemove: () => void }

/** A chosen value, with a button that takes it back. */
export const MultiSelectItem = ({ title, onRemove }: Props) => (
  <View style={styles.chip}>
    <LocalisedText {...keyOrText(String(title))} style={[dropdownTexts.small, styles.title]} />
    <Pressable
      accessibilityLabel={`Remove ${shownTitle(title)}`}
      accessibilityRole="button"
      onPress={onRemove}
      style={styles.remove}
    >
      <X color={appColors.primary_blue} size={rem(16)} strokeWidth={3} />
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingLeft: rem(15),
    borderColor: appColors.border_gray_1,
    borderRadius: rem(25),
    borderWidth: rem(1.5),
  },
  title: { flexShrink: 1 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
