import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import type { PropsWithChildren } from 'react'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { animateNextLayout } from '../animation/animateNextLayout'
import { useUnfolding } from '../scroll/useUnfolding'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { Spacing } from '../theme/spacing'
import { rem, TOUCH_SIZE } from '../theme/units'

type Props = PropsWithChildren<{ title: TranslationKey; testID?: string }>

/** The fields that few need, folded away until they are asked for. */
export function FoldedFields({ title, testID, children }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const fields = useUnfolding(isOpen)
  const Chevron = isOpen ? ChevronUp : ChevronDown

  const toggle = () => {
    animateNextLayout('CustomOpacityLayout')
    setIsOpen(!isOpen)
  }

  return (
    <View ref={fields}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={styles.toggle}
        testID={testID}
      >
        <LocalisedText
          translationKey={title}
          typography="smallDescriptionSemiBold"
          color="primary_purple"
          style={styles.title}
        />
        <Chevron color={appColors.primary_purple} size={rem(20)} />
      </TouchableOpacity>
      {isOpen && children}
    </View>
  )
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    minHeight: TOUCH_SIZE,
    marginTop: Spacing.s,
  },
  title: { flexShrink: 1 },
})
