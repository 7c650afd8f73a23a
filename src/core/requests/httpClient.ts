import { isConnected } from '@/platform/network'
import { REQUEST_TIME_OUT_MESSAGE, SYSTEM_NETWORK_ERROR_MESSAGE } from '../errors/messages'
import type { HttpResponse, RequestDescriptor } from './types'

export const REQUEST_TIMEOUT_VALUE = 60000

/** A request that failed. `response` is there only when the backend answered. */
export class RequestError extends Error {
  constructor(
    message: string,
    readonly response?: HttpResponse,
  ) {
    super(message)
  }
}

/** The phone had no connection, so the backend has heard of nothing. */
export class NotSentError extends RequestError {}

function withQuery(url: string, params: RequestDescriptor['params'] = {}) {
  const given = Object.entries(params).filter(([, value]) => value !== undefined && value !== null)
  const query = new URLSearchParams(given.map(([name, value]) => [name, String(value)]))
  return given.length ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url
}

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

const isWebPage = (body: unknown) => typeof body === 'string' && body.trimStart().startsWith('<')

async function exchange(request: RequestDescriptor, signal: AbortSignal): Promise<HttpResponse> {
  const { url, method = 'get', data, params, headers } = request
  const answer = await fetch(withQuery(url, params), {
    method: method.toUpperCase(),
    headers: { 'Content-Type': 'application/json', ...headers },
    body: data && JSON.stringify(data),
    // The phone would keep cookies from one user to the next.
    credentials: 'omit',
    signal,
  })
  return {
    data: parseBody(await answer.text()),
    status: answer.status,
    statusText: answer.statusText,
    headers: Object.fromEntries(answer.headers.entries()),
    url: answer.url,
  }
}

/** Sends one request; fails with a `RequestError` unless the backend answers with a 2xx. */
export async function sendRequest(request: RequestDescriptor): Promise<HttpResponse> {
  if (!(await isConnected())) throw new NotSentError(SYSTEM_NETWORK_ERROR_MESSAGE)

  const waiting = new AbortController()
  const timer = setTimeout(() => waiting.abort(), REQUEST_TIMEOUT_VALUE)
  const response = await exchange(request, waiting.signal)
    .catch(() => {
      const timedOut = waiting.signal.aborted
      throw new RequestError(timedOut ? REQUEST_TIME_OUT_MESSAGE : SYSTEM_NETWORK_ERROR_MESSAGE)
    })
    .finally(() => clearTimeout(timer))

  if (response.status < 200 || response.status > 299) {
    throw new RequestError(`The backend answered ${response.status}`, response)
  }
  // A hotel's sign-in page or a gateway's notice: the backend was never reached.
  if (isWebPage(response.data)) throw new RequestError(SYSTEM_NETWORK_ERROR_MESSAGE)
  return response
}
