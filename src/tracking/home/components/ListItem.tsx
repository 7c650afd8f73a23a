import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { cardFrame } from '@/ui/cards/cardFrame'
import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { logClassNames } from '../../log/classNames'
import { LogClassIcon } from '../../log/components/LogClassIcon'
import type { LogRow } from '../logRows'

type Props = { row: LogRow; disabled: boolean; onPress: (row: LogRow) => void }

/** What the icon tells the eye, where the text beside it doesn't. */
function nameBesideLog({ id, title }: LogRow) {
  const name = I18n.t(logClassNames[id])
  return title === name ? undefined : name
}

export const ListItem = ({ row, disabled, onPress }: Props) => (
  <PressableCard
    disabled={disabled}
    onPress={() => onPress(row)}
    style={[cardFrame.row, styles.card, disabled && styles.disabled]}
    testID={`logListItem_${row.id}`}
  >
    <LogClassIcon logClass={row.id} name={nameBesideLog(row)} />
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
