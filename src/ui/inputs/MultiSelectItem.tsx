import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { textSize } from '../theme/typography'
import { rem } from '../theme/units'

type Props = { title: string; onRemove: () => void; testID?: string }

/** A chosen value, with a button that takes it back. */
export const MultiSelectItem = ({ title, onRemove, testID }: Props) => (
  <View style={styles.chip}>
    <LocalisedText verbatim={title} style={styles.title} />
    <Pressable
      accessibilityLabel={I18n.t('app.common.accessibility.remove', { name: title })}
      accessibilityRole="button"
      onPress={onRemove}
      style={styles.remove}
      testID={testID}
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
    backgroundColor: appColors.background_white,
    borderColor: appColors.border_gray_1,
    borderRadius: rem(25),
    borderWidth: rem(1.5),
  },
  title: { flexShrink: 1, paddingVertical: 8, fontSize: textSize(14) },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
