import { buildSettings } from '@/platform/buildSettings'

const staffDomains = [
  buildSettings.STAFF_EMAIL_DOMAIN,
  buildSettings.SECOND_STAFF_EMAIL_DOMAIN,
].filter((domain) => domain)

/** Staff are known to crash reporting by their address, everybody else by a number only. */
export const isStaff = (email: string) => staffDomains.some((domain) => email.endsWith(domain!))
