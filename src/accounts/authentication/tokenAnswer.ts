import { hasText } from '@/core/requests/hasText'

/** Only an access token proves that the backend has let the user in. */
export const tokenAnswer = { isSound: hasText('accessToken') }
