import { StyleSheet } from 'react-native'

import { LocalisedText } from './LocalisedText'

/** Adds to a button's spoken name what others can see beside its text. */
export const SpokenText = ({ text }: { text: string }) => (
  <LocalisedText numberOfLines={1} style={styles.text} verbatim={text} />
)

// Screen readers pass over what has no size or no opacity.
const styles = StyleSheet.create({
  text: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
})
