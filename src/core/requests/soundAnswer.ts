import { readAndReport } from '../reading/readAndReport'
import type { Faults } from '../reading/readers'
import { rulesOf } from './defineRequest'
import { RequestError } from './httpClient'
import type { HttpResponse, RequestAction } from './types'

/** The answer with all that could be read of it, in the promised types. Throws if that is nothing. */
export function soundAnswer(request: RequestAction, response: HttpResponse): HttpResponse {
  const { reads, mayLackBody } = rulesOf(request)
  if (!reads || (mayLackBody && !response.data)) return response
  const faults: Faults = new Set()
  const data = readAndReport(reads, response.data, { actionType: request.type }, faults)
  if (data === undefined) {
    throw new RequestError('The answer is not what was asked for', response)
  }
  return { ...response, data, lacksList: faults.has('list') }
}
