import { FRONT_END_ERROR_STATUS } from '@/core/errors/errorMapping'

/** What a request fails with when its form refuses the entry, so that the user is told alike. */
export const refusalOf = <Payload>(payload: Payload, message: string) => ({
  payload,
  message,
  status: FRONT_END_ERROR_STATUS,
})
