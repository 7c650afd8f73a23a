import { getKeyName } from '@/accounts/tokens/keyName'
import { createStore } from '@/app/createStore'
import { stateRestored } from '@/core/storedState/actions'
import { secrets } from './phoneServices'

export const ANN = 'ann@example.org'

export function storeTokens(email: string, accessToken: string, refreshToken?: string) {
  secrets.set(getKeyName(email, 'access'), accessToken)
  if (refreshToken) secrets.set(getKeyName(email, 'refresh'), refreshToken)
}

export const storedAccessToken = (email: string) => secrets.get(getKeyName(email, 'access'))

/** A store as it is after a start of the app with Ann's stored session. */
export function createSignedInStore() {
  storeTokens(ANN, 'access-1', 'refresh-1')
  const store = createStore()
  store.dispatch(stateRestored({ user: { email: ANN, id: 1, isAuthenticated: true } }))
  return store
}
