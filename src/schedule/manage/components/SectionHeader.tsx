import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { SCHEDULE_ITEM_ICONS } from '../../daily/cards/ItemPicture'
import type { ContentType } from '../types'

const icons = {
  medications: SCHEDULE_ITEM_ICONS.medication,
  appointments: SCHEDULE_ITEM_ICONS.appointment,
}

type Props = PropsWithChildren<{
  contentType: ContentType
  title: TranslationKey
  style?: StyleProp<ViewStyle>
}>

/** The heading of a list; its children stand at the right. */
export function SectionHeader({ contentType, title, style, children }: Props) {
  const Icon = icons[contentType]
  return (
    <View style={[styles.header, style]}>
      <Icon color={appColors.primary_purple} size={rem(22)} />
      <LocalisedText translationKey={title} typography="h2" role="heading" style={styles.title} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
  title: { flex: 1 },
})
