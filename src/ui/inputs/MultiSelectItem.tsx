import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { CloseButton } from '../buttons/CloseButton'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { textSize } from '../theme/typography'
import { rem } from '../theme/units'
import { shieldStep } from '../touch/hastyPresses'

type Props = { title: string; onRemove: () => void; testID?: string }

/** A chosen value, with a button that takes it back. */
export function MultiSelectItem({ title, onRemove, testID }: Props) {
  const remove = () => {
    // The next one moves up under the finger.
    shieldStep()
    onRemove()
  }
  return (
    <View style={styles.chip}>
      <LocalisedText verbatim={title} style={styles.title} />
      <CloseButton
        label={I18n.t('app.common.accessibility.remove', { name: title })}
        onPress={remove}
        size={rem(16)}
        strokeWidth={3}
        testID={testID}
      />
    </View>
  )
}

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
})
