import type { InjectOptions } from 'fastify'

import type { Start } from '@backend/core/state'
import { createServer } from '@backend/server'
import { Control } from '@e2e/support/Control'

const CONTROL_ADDRESS = 'http://control'
// An answer that came at once would overtake the drawing of the navigator that it leads into.
const LATENCY = 120

/** A fresh stand-in, which `fetch` reaches without a network. */
export function connectStandIn(start: Start) {
  const server = createServer({ start })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    const url = String(address)
    if (!url.startsWith(CONTROL_ADDRESS)) await new Promise((done) => setTimeout(done, LATENCY))
    const { method, headers, body } = request ?? {}
    const answer = await server.inject({ url, method, headers, payload: body } as InjectOptions)
    return new Response(answer.body || null, {
      status: answer.statusCode,
      headers: Object.entries(answer.headers).map(([name, value]): [string, string] => [
        name,
        String(value),
      ]),
    })
  })
  return new Control(CONTROL_ADDRESS)
}
