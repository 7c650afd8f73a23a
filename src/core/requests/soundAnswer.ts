import { readAndReport } from '../reading/readAndReport'
import { rulesOf } from './defineRequest'
import { RequestError } from './httpClient'
import type { HttpResponse, RequestAction } from './types'

/** The answer as reducers and effects may trust it. Fails on one of which nothing can be read. */
export function soundAnswer(request: RequestAction, response: HttpResponse): HttpResponse {
  const { reads, mayLackBody } = rulesOf(request)
  if (!reads || (mayLackBody && !response.data)) return response
  const data = readAndReport(reads, response.data, { actionType: request.type })
  if (data === undefined) {
    throw new RequestError('The answer is not what was asked for', response)
  }
  return { ...response, data }
}
