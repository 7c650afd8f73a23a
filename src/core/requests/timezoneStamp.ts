import type { RequestDescriptor } from './types'

const isLogPost = ({ url, method }: RequestDescriptor) => method === 'post' && url.endsWith('logs')

const isMedicationChange = ({ url, method }: RequestDescriptor) => {
  const { pathname } = new URL(url)
  return (
    (method === 'post' || method === 'patch') &&
    pathname.includes('medication') &&
    !pathname.includes('cycles')
  )
}

/** The backend keeps logs and medications in the zone in which the user lived them. */
export function stampTimezone(request: RequestDescriptor, timezone: string): RequestDescriptor {
  const { data } = request
  if (!data) return request
  if (isLogPost(request) && Array.isArray(data)) {
    return { ...request, data: data.map((entry: object) => ({ ...entry, timezone })) }
  }
  return isMedicationChange(request) ? { ...request, data: { ...data, timezone } } : request
}
