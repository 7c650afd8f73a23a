import { buildSettings } from '@/platform/buildSettings'
import { appSchemes, schemeOf } from '@/platform/links/schemes'

export const BRANCH_PREFIX = `${appSchemes[0]}://`

/**
 * Gives the links of earlier releases the app's scheme of today, and those in capitals too: handed
 * on to the system as foreign, they would come back without end.
 */
export const substituteDeeplinkPrefix = (link: string) =>
  appSchemes.includes(schemeOf(link)) ? link.replace(/^[^:]+:\/\//, BRANCH_PREFIX) : link

export function getInviteCode(link?: string | null) {
  const { INVITE_CODE_LINK } = buildSettings
  if (!INVITE_CODE_LINK || !link?.startsWith(INVITE_CODE_LINK)) return null
  const parameters = link.split('?')[1]?.split('&')
  return parameters?.find((parameter) => parameter.startsWith('code'))?.split('=')[1] || null
}
