import { rulesOf } from './defineRequest'
import { NotSentError, RequestError } from './httpClient'
import { NO_ANSWER_STATUS } from './types'
import type { ApiErrorBody, FailedAction, HttpResponse, RequestAction } from './types'

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error))

export const isServerError = (status?: number | string) =>
  Number(status) >= 500 && Number(status) <= 599

/** With such a status the backend says that it has changed nothing. */
export const isRefusal = (status?: number | string) => Number(status) >= 400 && Number(status) < 500

/** Whether a failed request has surely changed nothing. After any other error it may have. */
export const hasDoneNothing = (error: unknown) =>
  error instanceof NotSentError ||
  (error instanceof RequestError && isRefusal(error.response?.status))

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
