import type { Account, Start, State } from './state'

type Beginnings<Data> = {
  empty: () => Data
  /** The demo patient's past, which leads up to the stand-in's start. */
  demo?: (start: Start) => Data
  /** The heavy patient's, where it is more than that. */
  heavy?: (start: Start) => Data
}

/** What a feature keeps for each account. Gives the way to an account's own, made at first use. */
export function accountData<Data extends object>({
  empty,
  demo = empty,
  heavy = demo,
}: Beginnings<Data>) {
  const kept = new WeakMap<Account, Data>()
  return (state: State, account: Account) => {
    const data = kept.get(account) ?? { empty, demo, heavy }[account.past ?? 'empty'](state.start)
    kept.set(account, data)
    return data
  }
}
