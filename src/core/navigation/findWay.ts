import { navigators, ROOT } from './navigators'
import type { NavigatorName, RouteName } from './types'

/** The names from the root navigator's own route down to a route. */
export type Way = readonly RouteName[]

const isNavigator = (name: string): name is NavigatorName => name in navigators

function waysBelow(navigator: NavigatorName): Way[] {
  return navigators[navigator].flatMap((name): Way[] => {
    const further = isNavigator(name) && name !== navigator ? waysBelow(name) : []
    return [[name], ...further.map((way) => [name, ...way])]
  })
}

const allWays = waysBelow(ROOT)

/** How many of the navigators on a way the user is in already. */
export function sharedDepth(way: Way, here: readonly string[]) {
  const navigatorsOnWay = way.slice(0, -1)
  const parting = navigatorsOnWay.findIndex((name, depth) => name !== here[depth])
  return parting < 0 ? navigatorsOnWay.length : parting
}

/**
 * The way to a route that shares the most navigators with the user's place; of several, the
 * shortest.
 */
export function findWay(name: RouteName, here: readonly string[], inside?: NavigatorName): Way {
  const leadsThere = (way: Way) =>
    way.at(-1) === name && (!inside || way.slice(0, -1).some((step) => step === inside))
  // The home screen has the same name as its stack. The name alone means the stack, which stays as
  // it is.
  const isDetour = (way: Way) => !inside && way.at(-2) === name
  return allWays
    .filter((way) => leadsThere(way) && !isDetour(way))
    .sort(
      (one, other) =>
        sharedDepth(other, here) - sharedDepth(one, here) || one.length - other.length,
    )[0]
}
