import type { FastifyInstance, FastifyRequest } from 'fastify'

/** How the next matching requests are to go wrong. */
export type Fault = {
  /** The end of the address that fails. */
  path: string
  method?: string
  status?: number
  body?: object
  /** Milliseconds before the answer; a fault without a status only delays. */
  delay?: number
  /** How many requests fail; without it all do. */
  times?: number
  /** The request is carried out, and only its answer is lost. */
  isCarriedOut?: boolean
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

/** Lets the control address make requests fail, and remember which ones came. */
export function addFaults(server: FastifyInstance) {
  let faults: Fault[] = []
  let received: string[] = []
  const lostAnswers = new WeakMap<FastifyRequest, number>()

  const takeFault = (method: string, path: string) => {
    const fault = faults.find(
      (one) => path.endsWith(one.path) && (one.method ?? method) === method && one.times !== 0,
    )
    if (fault?.times) fault.times -= 1
    return fault
  }

  server.addHook('preHandler', async (request, reply) => {
    const { method } = request
    const [path] = request.url.split('?')
    if (/^\/(control|services)\//.test(path)) return
    received.push(`${method} ${path}`)
    const fault = takeFault(method, path)
    if (fault?.delay) await pause(fault.delay)
    if (!fault?.status) return
    if (fault.isCarriedOut) lostAnswers.set(request, fault.status)
    else await reply.status(fault.status).send(fault.body ?? '')
  })

  server.addHook('onSend', async (request, reply, answer) => {
    const status = lostAnswers.get(request)
    if (!status) return answer
    reply.status(status)
    return ''
  })

  server.put<{ Body: Fault[] }>('/control/faults', async ({ body }) => {
    faults = body
    return { ok: true }
  })

  server.get('/control/requests', async () => received)

  server.delete('/control/requests', async () => {
    received = []
    return { ok: true }
  })
}
