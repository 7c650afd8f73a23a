import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { TextLink } from '@/ui/buttons/TextLink'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

type Props = { title: TranslationKey; direction: 'back' | 'forward'; onPress: () => void }

export function ChevronLink({ title, direction, onPress }: Props) {
  const Chevron = direction === 'back' ? ChevronLeft : ChevronRight
  return (
    <TextLink
      color="primary_purple"
      icon={<Chevron color={appColors.primary_purple} size={rem(18)} />}
      onPress={onPress}
      style={[styles.link, direction === 'forward' && styles.forward]}
      title={title}
      typography="smallDescriptionSemiBold"
    />
  )
}

const styles = StyleSheet.create({
  link: { gap: rem(2) },
  forward: { flexDirection: 'row-reverse', marginLeft: 'auto' },
})
