import { useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'

import { Z_INDICES } from '../theme/layers'
import { shieldedPlaces } from './shieldedPlaces'

/** The root and every modal have them: on a phone, a modal is a layer over all that came before. */
export const PressShields = () =>
  useSyncExternalStore(shieldedPlaces.subscribe, shieldedPlaces.get).map((place, index) => (
    // A phone makes no view of what shows nothing, unless it is told to.
    <View key={index} aria-hidden collapsable={false} style={[styles.shield, place]} />
  ))

const styles = StyleSheet.create({
  shield: { position: 'absolute', zIndex: Z_INDICES.PRESS_SHIELD },
})
