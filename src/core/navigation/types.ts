import type { NativeStackScreenProps } from '@react-navigation/native-stack'

import type { navigators } from './navigators'
import type { RouteParams } from './routeParams'

export type NavigatorName = keyof typeof navigators

type HeldBy<Navigator extends NavigatorName> = (typeof navigators)[Navigator][number]

/** A screen, or a navigator inside another. */
export type RouteName = HeldBy<NavigatorName>

/** The routes of a navigator and of the navigators inside it. */
export type RoutesBelow<Navigator extends NavigatorName> = Navigator extends unknown
  ? HeldBy<Navigator> | RoutesBelow<Exclude<Extract<HeldBy<Navigator>, NavigatorName>, Navigator>>
  : never

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : undefined

/** A route that opens without parameters, so that its name alone can be handed on. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends ParamsOf<Name> ? Name : never
}[RouteName]

/** A route with the parameters that it takes, as the arguments of a navigation. */
export type Destination<Name extends RouteName = RouteName> =
  | [name: Extract<Name, PlainRoute>]
  | (Name extends keyof RouteParams ? [name: Name, params: RouteParams[Name]] : never)

/** What a navigator is made with, so that it registers only its own routes. */
export type ScreensOf<Navigator extends NavigatorName> = {
  [Name in HeldBy<Navigator>]: ParamsOf<Name>
}

/** What a screen is handed: its `route` with the parameters, and its stack's `navigation`. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<
  { [Any in RouteName]: ParamsOf<Any> },
  Name
>
