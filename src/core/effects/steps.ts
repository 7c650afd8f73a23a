import type { Action } from 'redux'
import * as effects from 'redux-saga/effects'

// redux-saga hands every result back untyped; these give `yield*` the type of what was asked for.

/** The steps of an effect routine that ends with a result. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- what a `yield` gives back has no type of its own
export type Steps<Result = void> = Generator<unknown, Result, any>

type Outcome<Returned> =
  Returned extends Generator<unknown, infer Result, never> ? Result : Awaited<Returned>

export function* select<State, Result>(selector: (state: State) => Result): Steps<Result> {
  return yield effects.select(selector)
}

export function* call<Arguments extends unknown[], Returned>(
  operation: (...parameters: Arguments) => Returned,
  ...parameters: Arguments
): Steps<Outcome<Returned>> {
  return yield effects.call(operation, ...parameters)
}

export function* put<Sent extends Action>(action: Sent): Steps {
  yield effects.put(action)
}

/** Names a kind of action, as each action creator does. */
export type ActionKind = { match: (action: unknown) => action is Action }

export type ActionOf<Kind extends ActionKind> = Kind extends {
  match: (action: unknown) => action is infer Made
}
  ? Made
  : never

export const isOneOf = (kinds: readonly ActionKind[]) => (action: Action) =>
  kinds.some((kind) => kind.match(action))

/** Waits for the first action of one of the given kinds. */
export function* takeFirst<Kinds extends ActionKind[]>(
  ...kinds: Kinds
): Steps<ActionOf<Kinds[number]>> {
  return yield effects.take(isOneOf(kinds))
}
