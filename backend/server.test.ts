/*
 * Gathers every exported request from the files under `src` whose names end in requests.ts, builds
 * each with one shared payload, and asks the server's router for its method and path. No handler
 * runs, so this proves that a route exists and not what it answers. Requests without a route are
 * listed by type, method and path.
 */
import { readdirSync } from 'node:fs'
import type { HTTPMethods } from 'fastify'

import { checkHealthRequest } from '@/core/downtime/requests'
import { buildRequest } from '@/core/requests/defineRequest'
import { createServer } from './server'

const isRequest = (value: unknown): value is { type: string } =>
  typeof value === 'function' && 'succeeded' in value

const requests = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /requests\.ts$/i.test(file))
  .flatMap((file) => Object.values(require(`@/${file}`)))
  .filter(isRequest)

/** What any request needs to be built; an id that is left out is just another word of the path. */
const payload = {
  type: 'medication',
  loggedSteps: [],
  medicationData: { name: 'Ondansetron', frequency: 'AS_NEEDED' },
}

test('the stand-in has a route for every request of the app', async () => {
  const server = await createServer()
  const unanswered = requests.flatMap(({ type }) => {
    const { method = 'get', url } = buildRequest({ type, payload })
    const route = { method: method.toUpperCase() as HTTPMethods, url: new URL(url).pathname }
    return server.findRoute(route) ? [] : [`${type}: ${route.method} ${route.url}`]
  })
  // A scan that found nothing would leave `unanswered` empty too, and pass the next line.
  expect(requests).toContain(checkHealthRequest)
  expect(unanswered).toEqual([])
})
