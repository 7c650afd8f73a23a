import { gunzipSync } from 'node:zlib'
import type { FastifyInstance } from 'fastify'

type Properties = Record<string, unknown>

/** All that the app has told its analytics and crash-reporting services. */
export type Told = {
  events: { event: string; properties: Properties }[]
  profiles: Properties[]
  captures: { event: string; distinct_id: string; properties: Properties }[]
  reports: CrashReport[]
}

export type CrashReport = {
  level?: string
  environment?: string
  message?: string
  exception?: { values: { type: string; value: string }[] }
  breadcrumbs?: { category?: string; message?: string }[]
  tags?: Record<string, string>
  user?: { id?: string; email?: string }
}

const unpack = (body: Buffer) =>
  (body[0] === 0x1f && body[1] === 0x8b ? gunzipSync(body) : body).toString()

const readForm = (body: string) => JSON.parse(new URLSearchParams(body).get('data') ?? '[]')

/** An envelope is a line for itself, then two for each item: what it is, and the item. */
function readReports(envelope: string): CrashReport[] {
  const [, ...lines] = envelope.split('\n')
  return lines.flatMap((line, index) => {
    const isEvent = index % 2 === 0 && line && JSON.parse(line).type === 'event'
    return isEvent ? [JSON.parse(lines[index + 1])] : []
  })
}

/** Stands in for the services outside the product that hear of its use and its failures. */
export function addAnalyticsRoutes(server: FastifyInstance) {
  const told: Told = { events: [], profiles: [], captures: [], reports: [] }

  server.get('/control/told', async () => told)

  server.register(async (services) => {
    services.removeAllContentTypeParsers()
    services.addContentTypeParser('*', { parseAs: 'buffer' }, async (_: unknown, body: Buffer) =>
      unpack(body),
    )
    services.post<{ Body: string }>('/services/mixpanel/track/', async ({ body }) => {
      told.events.push(...readForm(body))
      return 1
    })
    services.post<{ Body: string }>('/services/mixpanel/engage/', async ({ body }) => {
      told.profiles.push(...readForm(body))
      return 1
    })
    services.post<{ Body: string }>('/services/posthog/batch/', async ({ body }) => {
      told.captures.push(...JSON.parse(body).batch)
      return { status: 1 }
    })
    services.all('/services/posthog/*', async () => ({}))
    services.post<{ Body: string }>('/services/sentry/api/1/envelope/', async ({ body }) => {
      told.reports.push(...readReports(body))
      return {}
    })
  })
}
