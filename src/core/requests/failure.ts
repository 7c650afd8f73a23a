import { rulesOf } from './defineRequest'
import { NotSentError, RequestError } from './httpClient'
import { NO_ANSWER_STATUS } from './types'
import type { ApiErrorBody, FailedAction, HttpResponse, RequestAction } from './types'

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error))

export const isServerError = (status?: number | string) =>
  Number(status) >= 500 && Number(status) <= 599

/** The backend has answered, and done nothing. */
export const isRefusal = (status?: number | string) => Number(status) >= 400 && Number(status) < 500

/** All else may have been carried out, although no answer said so. */
export const hasDoneNothing = (error: unknown) =>
  error instanceof NotSentError ||
  (error instanceof RequestError && isRefusal(error.response?.status))

/** The failure action of a request that ended in an error. */
export function toFailedAction(request: RequestAction, error: unknown): FailedAction {
  const answer = error instanceof RequestError ? error.response : undefined
  const status = answer?.status ?? NO_ANSWER_STATUS
  const message = answer ? (answer.data as ApiErrorBody | null)?.msg : messageOf(error)
  return {
    type: request.type.replace(/_REQUEST$/, '_FAILED'),
    payload: request.payload,
    status,
    message,
    ownText: hasDoneNothing(error) ? undefined : rulesOf(request).textInDoubt,
    response: {
      failedAction: request,
      statusText: 'Something went wrong while making the request',
      message: messageOf(error),
      ...(answer as HttpResponse<ApiErrorBody> | undefined),
      status,
    },
  }
}
