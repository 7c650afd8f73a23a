import { createStore } from '@/app/createStore'

/** A store as it is on a phone where nobody has signed in yet. */
export const createSignedOutStore = () => createStore()
