type Operation = (...parameters: never[]) => void

/**
 * Stands in for a service whose library loads after the first screen: it keeps the calls, and
 * passes them on in their order once the library is there.
 */
export function lateService<Service extends Record<keyof Service, Operation>>(
  operations: (keyof Service)[],
) {
  type Call = (service: Service) => void
  let service: Service | undefined
  let waiting: Call[] = []

  const standIn = {} as Service
  operations.forEach((operation) => {
    standIn[operation] = ((...parameters: never[]) => {
      const call: Call = (loaded) => loaded[operation](...parameters)
      if (service) call(service)
      else waiting.push(call)
    }) as Service[typeof operation]
  })

  const arrive = (loaded: Service) => {
    service = loaded
    waiting.forEach((call) => call(loaded))
    waiting = []
  }
  return { standIn, arrive }
}
