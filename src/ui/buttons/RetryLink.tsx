import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { useRetry } from '@/core/loading/useRetry'
import { appColors } from '../theme/colors'
import { TextLink } from './TextLink'

type Props = {
  onRetry: () => void
  /** The screen is fetching it again by itself. */
  isRetrying?: boolean
}

/** Fetches once more what could not be loaded. Until that has ended it shows a spinner itself. */
export function RetryLink({ onRetry, isRetrying = false }: Props) {
  const [isPressed, retry] = useRetry(onRetry)
  const isBusy = isPressed || isRetrying
  return (
    <View aria-busy={isBusy} style={styles.frame}>
      <TextLink
        disabled={isBusy}
        onPress={retry}
        role="button"
        textStyle={isBusy && styles.hidden}
        title="app.general.retry"
      />
      {isBusy && (
        <ActivityIndicator color={appColors.primary_purple} style={StyleSheet.absoluteFill} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  // The title keeps the link's size, and its name for those who hear it.
  hidden: { opacity: 0 },
})
