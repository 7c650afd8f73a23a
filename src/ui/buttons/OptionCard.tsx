import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { CardChevron } from '../cards/CardChevron'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { optionFrame } from './optionFrame'
import { PRESS_WINDOW } from './PrimaryButton'
import { useThrottle } from './useThrottle'

type Props = {
  picture: ReactNode
  title: TranslationKey
  subtext?: TranslationKey
  onPress: () => void
  isLoading?: boolean
  testID?: string
}

/** One of the few ways on that a whole screen is about. */
export function OptionCard({ picture, title, subtext, onPress, isLoading = false, testID }: Props) {
  const press = useThrottle(onPress, PRESS_WINDOW)
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isLoading}
      onPress={press}
      style={optionFrame}
      testID={testID}
    >
      {picture}
      <View style={styles.texts}>
        <LocalisedText translationKey={title} typography="descriptionSemiBold" />
        {subtext && <LocalisedText translationKey={subtext} typography="description" />}
      </View>
      {isLoading ? <ActivityIndicator color={appColors.primary_purple} /> : <CardChevron />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({ texts: { flex: 1 } })
