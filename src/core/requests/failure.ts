import { GENERAL_IN_DOUBT_MESSAGE } from '../errors/messages'
import { buildRequest, rulesOf } from './defineRequest'
import { NotSentError, RequestError } from './httpClient'
import { NO_ANSWER_STATUS } from './types'
import type { ApiErrorBody, FailedAction, HttpResponse, RequestAction } from './types'

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error))

export const isServerError = (status?: number | string) =>
  Number(status) >= 500 && Number(status) <= 599

/** With such a status the backend says that it has changed nothing. */
export const isRefusal = (status?: number | string) => Number(status) >= 400 && Number(status) < 500

/** Whether a request that failed may have been carried out all the same. */
export const isInDoubt = (error: unknown) =>
  error instanceof RequestError &&
  !(error instanceof NotSentError) &&
  !isRefusal(error.response?.status)

function textInDoubt(request: RequestAction) {
  const { method = 'get', url } = buildRequest(request)
  // A sign-in, a code and the like can simply be tried again.
  const generalText = url.includes('/auth/') ? undefined : GENERAL_IN_DOUBT_MESSAGE
  return method === 'get' ? undefined : (rulesOf(request).textInDoubt ?? generalText)
}

export function toFailedAction(request: RequestAction, error: unknown): FailedAction {
  const answer = error instanceof RequestError ? error.response : undefined
  const status = answer?.status ?? NO_ANSWER_STATUS
  const message = answer ? (answer.data as ApiErrorBody | null)?.msg : messageOf(error)
  return {
    type: request.type.replace(/_REQUEST$/, '_FAILED'),
    payload: request.payload,
    status,
    message,
    textInDoubt: isInDoubt(error) ? textInDoubt(request) : undefined,
    response: {
      failedAction: request,
      statusText: 'Something went wrong while making the request',
      message: messageOf(error),
      ...(answer as HttpResponse<ApiErrorBody> | undefined),
      status,
    },
  }
}
