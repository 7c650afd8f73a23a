import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

const looks = {
  logAll: { ink: 'primary_white', ground: 'primary_blue' },
  editAll: { ink: 'primary_blue', ground: 'background_gray_3' },
} as const

type Props = {
  isLogged: boolean
  /** When the group is due: a screen reader meets several of these buttons in a row. */
  time: string
  onPress: () => void
}

/** Opens all doses of a group at once. */
export function GroupButton({ isLogged, time, onPress }: Props) {
  const name = isLogged ? 'editAll' : 'logAll'
  const { ink, ground } = looks[name]
  const title = `app.mycare.scheduleItem.groupMedicationButton.${name}` as const
  return (
    <TouchableOpacity
      accessibilityLabel={`${I18n.t(title)}, ${time}`}
      accessibilityRole="button"
      onPress={onPress}
      style={styles.area}
    >
      <View style={[styles.pill, { backgroundColor: appColors[ground] }]}>
        <LocalisedText
          translationKey={title}
          typography="extraSmallDescriptionSemiBold"
          color={ink}
        />
        <ChevronRight color={appColors[ink]} size={rem(15)} strokeWidth={2.5} />
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  area: { minHeight: 44, justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: rem(12),
    paddingRight: rem(6),
    paddingVertical: rem(7),
    borderRadius: rem(20),
  },
})
