import ChevronRight from 'lucide-react-native/icons/chevron-right'
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import { optionFrame } from './optionFrame'

type Props = {
  picture: ReactNode
  title: TranslationKey
  subtext?: TranslationKey
  onPress: () => void
  isLoading?: boolean
  testID?: string
}

/** One of the few ways on that a whole screen is about. */
export const OptionCard = ({ picture, title, subtext, isLoading = false, ...touchable }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={isLoading}
    style={optionFrame}
    {...touchable}
  >
    {picture}
    <View style={styles.texts}>
      <LocalisedText translationKey={title} typography="descriptionSemiBold" />
      {subtext && <LocalisedText translationKey={subtext} typography="description" />}
    </View>
    {isLoading ? (
      <ActivityIndicator color={appColors.primary_purple} />
    ) : (
      <ChevronRight color={appColors.primary_blue} size={rem(23)} />
    )}
  </TouchableOpacity>
)

const styles = StyleSheet.create({ texts: { flex: 1 } })
