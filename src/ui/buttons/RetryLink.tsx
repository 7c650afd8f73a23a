import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { useRetry } from '@/core/loading/useRetry'
import { appColors } from '../theme/colors'
import { TextLink } from './TextLink'

/** Fetches once more what could not be loaded. Until that has ended it shows a spinner itself. */
export function RetryLink({ onRetry }: { onRetry: () => void }) {
  const [isRetrying, retry] = useRetry(onRetry)
  return (
    <View aria-busy={isRetrying} style={styles.frame}>
      <TextLink
        disabled={isRetrying}
        onPress={retry}
        role="button"
        textStyle={isRetrying && styles.hidden}
        title="app.general.retry"
      />
      {isRetrying && (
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
