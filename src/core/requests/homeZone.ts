import type { RequestDescriptor } from './types'

/** The request with the home zone in its body, or in each entry of a list. */
export function inHomeZone(request: RequestDescriptor, timezone: string): RequestDescriptor {
  const { data } = request
  if (!Array.isArray(data)) return { ...request, data: { ...data, timezone } }
  return { ...request, data: data.map((entry: object) => ({ ...entry, timezone })) }
}
