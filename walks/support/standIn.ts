import type { InjectOptions } from 'fastify'

import type { Start } from '@backend/core/state'
import { createServer } from '@backend/server'
import { Control } from '@e2e/support/Control'

const CONTROL_ADDRESS = 'http://control'
// An answer that came at once would overtake the drawing of the navigator that it leads into.
const LATENCY = 120

export type AnswerChange = (answer: unknown, path: string) => unknown

/** A fresh stand-in, which `fetch` reaches without a network. */
export function connectStandIn(start: Start, changeAnswer: AnswerChange = (answer) => answer) {
  const server = createServer({ start })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    const url = String(address)
    const isFromApp = !url.startsWith(CONTROL_ADDRESS)
    if (isFromApp) await new Promise((done) => setTimeout(done, LATENCY))
    const { method, headers, body } = request ?? {}
    const answer = await server.inject({ url, method, headers, payload: body } as InjectOptions)
    const text =
      isFromApp && answer.body
        ? JSON.stringify(changeAnswer(answer.json(), new URL(url).pathname))
        : answer.body
    return new Response(text || null, {
      status: answer.statusCode,
      headers: Object.entries(answer.headers).map(([name, value]): [string, string] => [
        name,
        String(value),
      ]),
    })
  })
  return new Control(CONTROL_ADDRESS)
}
