import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { shownText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import type { PickerOption } from './options'
import { ITEM_HEIGHT, lookOfRow } from './wheelGeometry'

type Props = {
  item: PickerOption
  index: number
  scrollY: SharedValue<number>
  testID?: string
}

export function PickerWheelItem({ item, index, scrollY, testID }: Props) {
  const look = useAnimatedStyle(() => lookOfRow(index, scrollY.value))
  return (
    <Animated.View style={[styles.row, look]} testID={testID}>
      <LocalisedText
        verbatim={shownText(item.value)}
        numberOfLines={1}
        textAlign="center"
        typography="h3"
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { height: ITEM_HEIGHT, justifyContent: 'center', paddingHorizontal: '12%' },
})
