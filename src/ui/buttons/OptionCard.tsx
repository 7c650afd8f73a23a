import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { CardChevron } from '../cards/CardChevron'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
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
    {isLoading ? <ActivityIndicator color={appColors.primary_purple} /> : <CardChevron />}
  </TouchableOpacity>
)

const styles = StyleSheet.create({ texts: { flex: 1 } })
