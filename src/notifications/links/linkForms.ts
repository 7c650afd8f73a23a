import { buildSettings } from '@/platform/buildSettings'
import { appSchemes, isAppLink } from '@/platform/links/schemes'

export const BRANCH_PREFIX = `${appSchemes[0]}://`

/**
 * Gives every link of the app's schemes, old or new, one form. One that the app did not know would be
 * handed to the system, which would give it back to the app, and so on.
 */
export const substituteDeeplinkPrefix = (link: string) =>
  isAppLink(link) ? link.replace(/^[^:]+:\/*/, BRANCH_PREFIX) : link

export function getInviteCode(link?: string | null) {
  const { INVITE_CODE_LINK } = buildSettings
  if (!INVITE_CODE_LINK || !link?.startsWith(INVITE_CODE_LINK)) return null
  const parameters = link.split('?')[1]?.split('&')
  return parameters?.find((parameter) => parameter.startsWith('code'))?.split('=')[1] || null
}
