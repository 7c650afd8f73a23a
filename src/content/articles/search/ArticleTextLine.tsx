import { StyleSheet, TouchableOpacity } from 'react-native'

import { rem } from '@/ui/theme/units'
import { HighlightedText } from './HighlightedText'
import { asExcerpt, splitAtMatch } from './matching'

type Props = {
  text?: string | null
  highlightedText: string
  onPress: () => void
  /** The whole text, on as many lines as it needs. */
  noCharacterLimit?: boolean
  testID?: string
}

export function ArticleTextLine({
  text,
  highlightedText,
  onPress,
  noCharacterLimit,
  testID,
}: Props) {
  const runs = splitAtMatch(text ?? '', highlightedText)
  return (
    <TouchableOpacity
      onPress={onPress}
      accessibilityRole="button"
      style={styles.line}
      testID={testID}
    >
      <HighlightedText
        numberOfLines={noCharacterLimit ? undefined : 1}
        runs={noCharacterLimit ? runs : asExcerpt(runs)}
        typography="description"
      />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  line: {
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: rem(5),
    paddingHorizontal: rem(30),
  },
})
