import type { PropsWithChildren } from 'react'
import { Pressable, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { globalNavigate } from '../../navigation/globalNavigation'
import { Route } from '../../navigation/routes'
import { isBeta } from '../environment'

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>

/** A picture that opens the choice of the backend for testers, and does nothing for the public. */
export function HostChooserEntry({ children, style }: Props) {
  if (!isBeta) return <View style={style}>{children}</View>
  return (
    <Pressable
      accessibilityLabel="Choose API host"
      accessibilityRole="button"
      onPress={() => globalNavigate(Route.APISelection)}
      style={style}
    >
      {children}
    </Pressable>
  )
}
