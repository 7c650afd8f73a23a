import { Refusal } from '@backend/core/refusal'
import type { Account, State } from '@backend/core/state'

export type OnCode = (email: string, code: string) => void
export type SendCode = (account: Account) => void

const newCode = () => String(Math.floor(Math.random() * 10_000)).padStart(4, '0')

/** The stand-in has no telephone: a code goes to whoever started it. */
export const codeSender =
  (state: State, onCode?: OnCode): SendCode =>
  ({ id, record }) => {
    const code = newCode()
    state.codes.set(id, code)
    onCode?.(record.email, code)
  }

/** An address without an account is refused in the same words as a wrong code. */
export function demandCode(
  state: State,
  account: Account | undefined,
  typed: string,
): asserts account {
  if (!account || state.codes.get(account.id) !== typed)
    throw new Refusal(400, { msg: 'Wrong code' })
}
