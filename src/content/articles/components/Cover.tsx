import { useState } from 'react'
import type { PropsWithChildren } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { LinearGradient } from '@/platform/gradient'
import { HillsPicture } from '@/ui/pictures/HillsPicture'
import { useIsLargeText } from '@/ui/text/useIsLargeText'
import { appColors } from '@/ui/theme/colors'

type Props = PropsWithChildren<{
  address?: string | null
  style?: StyleProp<ViewStyle>
  testID?: string
}>

const shade = [`${appColors.primary_blue}1A`, `${appColors.primary_blue}D9`] as const

function Picture({ address }: Pick<Props, 'address'>) {
  const [hasFailed, setHasFailed] = useState(false)
  if (!address || hasFailed) return <HillsPicture />
  return (
    <Image
      aria-hidden
      onError={() => setHasFailed(true)}
      resizeMode="cover"
      source={{ uri: address }}
      style={StyleSheet.absoluteFill}
    />
  )
}

/** Large words reach higher up, and the darkness with them. */
const Shade = () => (
  <LinearGradient
    colors={shade}
    locations={useIsLargeText() ? [0, 0.7] : [0.2, 1]}
    style={StyleSheet.absoluteFill}
  />
)

/** A picture that fills its frame. It darkens towards its foot, where white words can stand. */
export const Cover = ({ address, style, testID, children }: Props) => (
  <View style={[styles.frame, style]} testID={testID}>
    <Picture key={address} address={address} />
    {children ? <Shade /> : <View style={styles.tint} />}
    {children}
  </View>
)

const styles = StyleSheet.create({
  frame: {
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: appColors.background_purple_1,
  },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: shade[0] },
})
