import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, View } from 'react-native'

import { cardFrame } from '@/ui/cards/cardFrame'
import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { nameBesideLog } from '../../log/classNames'
import { LogClassIcon } from '../../log/components/LogClassIcon'
import type { LogRow } from '../logRows'

type Props = { row: LogRow; disabled: boolean; onPress: (row: LogRow) => void }

/** Without a log, the title is the name. */
function nameOfIcon({ id, title }: LogRow) {
  const name = nameBesideLog(id)
  return title === name ? undefined : name
}

export const ListItem = ({ row, disabled, onPress }: Props) => (
  <PressableCard
    disabled={disabled}
    onPress={() => onPress(row)}
    style={[cardFrame.row, styles.card, disabled && styles.disabled]}
    testID={`logListItem_${row.id}`}
  >
    <LogClassIcon logClass={row.id} name={nameOfIcon(row)} />
    <View style={cardFrame.text}>
      <LocalisedText verbatim={row.title} typography="descriptionSemiBold" />
      {row.subtitle && <LocalisedText verbatim={row.subtitle} typography="smallDescription" />}
    </View>
    <ChevronRight
      color={disabled ? appColors.background_gray_1 : appColors.primary_blue}
      size={rem(23)}
    />
  </PressableCard>
)

const styles = StyleSheet.create({
  card: { minHeight: rem(72), paddingVertical: Spacing.s },
  disabled: { backgroundColor: appColors.background_gray_3 },
})
