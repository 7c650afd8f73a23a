import { keyValueStorage } from '@/platform/keyValueStorage'

// Without this mark, a stranger's link would tie his Fitbit account to the patient. It is in no
// slice, as it must be on the phone before the user leaves: the app may be ended meanwhile.
const MARK = 'fitbit.awaitedCode'

export const awaitCode = () => keyValueStorage.setItem(MARK, 'true')
export const stopAwaitingCode = () => keyValueStorage.removeItem(MARK)
export const isCodeAwaited = async () => (await keyValueStorage.getItem(MARK)) !== null
