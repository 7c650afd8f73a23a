import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

const looks = {
  logAll: { ink: 'primary_white', ground: 'primary_blue' },
  editAll: { ink: 'primary_blue', ground: 'background_gray_3' },
} as const

type Props = { isMedicationGroupLogged: boolean; onPress: () => void }

/** Opens all doses of a group at once. */
export function GroupButton({ isMedicationGroupLogged, onPress }: Props) {
  const name = isMedicationGroupLogged ? 'editAll' : 'logAll'
  const { ink, ground } = looks[name]
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.area}>
      <View style={[styles.pill, { backgroundColor: appColors[ground] }]}>
        <LocalisedText
          translationKey={`app.mycare.scheduleItem.groupMedicationButton.${name}`}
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
