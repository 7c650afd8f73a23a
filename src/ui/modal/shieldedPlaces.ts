import type { ViewStyle } from 'react-native'

import { createObservable } from '../hooks/createObservable'

export type Place = Pick<ViewStyle, 'left' | 'top' | 'width' | 'height'>

/** Where presses do nothing for now. */
export const shieldedPlaces = createObservable<Place[]>([])

/** For so long, a press there was meant for what lay there before. */
export function shieldFromPresses(places: Place[], duration: number) {
  const { get, set } = shieldedPlaces
  set([...get(), ...places])
  setTimeout(() => set(get().filter((place) => !places.includes(place))), duration)
}
