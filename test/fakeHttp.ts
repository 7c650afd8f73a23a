import type { HttpResponse } from '@/core/requests/types'

export type Call = { method: string; path: string; token: string; body: unknown }
export type Answer = {
  status?: number
  body?: unknown
  headers?: Record<string, string>
  /** A body that is no JSON. */ text?: string
}

/** Answers the app's requests from a function of the test, and lists them as they come. */
export function fakeHttp(answerTo: (call: Call) => Answer | Promise<Answer>) {
  const calls: Call[] = []
  globalThis.fetch = async (url, { method, headers, body }: RequestInit = {}) => {
    const authorization = (headers as Record<string, string>).Authorization
    const call: Call = {
      method: method!,
      path: String(url).replace(buildSettings!.API_HOST, ''),
      token: authorization.replace('Bearer ', ''),
      body: body ? JSON.parse(String(body)) : undefined,
    }
    calls.push(call)
    const answer = await answerTo(call)
    return new Response(answer.text ?? JSON.stringify(answer.body ?? {}), {
      status: answer.status ?? 200,
      headers: answer.headers,
    })
  }
  return calls
}

/** The response in a success that a test hands to a reducer itself. */
export const responseWith = <Body>(data: Body): HttpResponse<Body> => ({
  data,
  status: 200,
  statusText: 'OK',
  headers: {},
  url: '',
})
