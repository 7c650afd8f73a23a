import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import { TextLink } from './TextLink'

type Link = ComponentProps<typeof TextLink>

type Props = Pick<Link, 'title' | 'accessibilityLabel' | 'onPress' | 'style' | 'testID'> & {
  direction: 'back' | 'forward'
}

/** A link that points the way it leads; one that leads on stands at the right. */
export function ChevronLink({ direction, style, ...link }: Props) {
  const Chevron = direction === 'back' ? ChevronLeft : ChevronRight
  return (
    <TextLink
      {...link}
      color="primary_purple"
      icon={<Chevron color={appColors.primary_purple} size={rem(18)} />}
      style={[styles.link, direction === 'forward' && styles.forward, style]}
      typography="smallDescriptionSemiBold"
    />
  )
}

const styles = StyleSheet.create({
  link: { gap: rem(2) },
  forward: { flexDirection: 'row-reverse', marginLeft: 'auto' },
})
