import { buildSettings } from '../buildSettings'

/** The app's own scheme, and after it those of its earlier releases. */
export const appSchemes = [buildSettings.BRANCH_URI_SCHEME ?? 'ostiva', 'torvanel', 'dorrowbank']

export const schemeOf = (link: string) =>
  link.slice(0, Math.max(link.indexOf(':'), 0)).toLowerCase()

export const isAppLink = (link: string) => appSchemes.includes(schemeOf(link))
