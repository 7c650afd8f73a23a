import { useState } from 'react'
import type { PropsWithChildren } from 'react'
import { Image, StyleSheet, View } from 'react-native'

type Props = PropsWithChildren<{ imageUrl?: string; testID?: string }>

/** The questionnaire's own picture; without one that loads, the drawing that is given as child. */
export function PagePicture({ imageUrl, testID, children }: Props) {
  const [hasFailed, setHasFailed] = useState(false)
  if (!imageUrl || hasFailed) return <View style={styles.drawing}>{children}</View>
  return (
    <Image
      aria-hidden
      onError={() => setHasFailed(true)}
      resizeMode="contain"
      source={{ uri: imageUrl }}
      style={styles.image}
      testID={testID}
    />
  )
}

const styles = StyleSheet.create({
  drawing: { alignItems: 'center' },
  image: { width: '100%', height: 135 },
})
