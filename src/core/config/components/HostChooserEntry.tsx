import type { PropsWithChildren } from 'react'
import { Pressable, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { globalNavigate } from '../../navigation/globalNavigation'
import { Route } from '../../navigation/routes'
import { isBeta } from '../environment'

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>

/** A picture that leads testers to the choice of the backend, and the public nowhere. */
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
