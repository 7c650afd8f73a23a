type Operation = (...parameters: never[]) => void

type LateService<Service> = {
  operations: (keyof Service)[]
  /** Brings the library; without it the service is off, and forgets what it is told. */
  load?: () => Promise<Service>
  onFailure?: (error: unknown) => void
}

let openGate = () => {}
const gate = new Promise<void>((resolve) => (openGate = resolve))

/** Lets the libraries load: the first screen stands. */
export const startLateServices = () => openGate()

const pause = () => new Promise<void>((resolve) => setTimeout(resolve))
let lastTurn = gate

/** Libraries load one by one, so that the app can answer the user in between. */
function takeTurn() {
  lastTurn = lastTurn.then(pause)
  return lastTurn
}

/**
 * Makes calls in their order, each when the one before is done. A call for which the service
 * doesn't load is lost, and the next one tries again.
 */
function callsInOrder<Service>(load: () => Promise<Service>, onFailure: (error: unknown) => void) {
  let loading: Promise<Service> | undefined
  let lastCall: Promise<unknown> = takeTurn()

  async function make(call: (service: Service) => unknown) {
    loading ??= load()
    const service = await loading.catch((error) => {
      loading = undefined
      throw error
    })
    await call(service)
  }
  const makeInTurn = (call: (service: Service) => unknown) => {
    lastCall = lastCall.then(() => make(call)).catch(onFailure)
  }
  // The library is wanted even by an app that says nothing: it watches by itself.
  makeInTurn(() => {})
  return makeInTurn
}

/** Stands in for a service whose library loads after the first screen. */
export function lateService<Service extends Record<keyof Service, Operation>>({
  operations,
  load,
  onFailure = () => {},
}: LateService<Service>) {
  const call = load ? callsInOrder(load, onFailure) : () => {}
  return Object.fromEntries(
    operations.map((operation) => [
      operation,
      (...parameters: never[]) => call((service) => service[operation](...parameters)),
    ]),
  ) as Service
}
