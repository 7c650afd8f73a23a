import { buildSettings } from '../buildSettings'
import type { BranchOpenParams, DeepLinks, OpenListener } from './types'

type LinkSource = {
  getOpeningLink: () => Promise<string | null>
  onLink: (listener: (link: string) => void) => () => void
}

/** Without the service, a link of its domain can only say its path itself, in its query. */
function paramsOf(link: string): BranchOpenParams {
  const { BRANCH_DOMAIN } = buildSettings
  const isHosted = !!BRANCH_DOMAIN && link.startsWith(`https://${BRANCH_DOMAIN}/`)
  if (!isHosted) return { '+non_branch_link': link }
  const $deeplink_path = /[?&]\$deeplink_path=([^&#]*)/.exec(link)?.[1]
  return { '~referring_link': link, '+clicked_branch_link': true, $deeplink_path }
}

/** The links that the system hands over, told as the link service would tell them. */
export function plainLinks({ getOpeningLink, onLink }: LinkSource): DeepLinks {
  let subscriber: OpenListener | undefined

  function open(link: string | null) {
    if (!link) return
    subscriber?.onOpenStart(link)
    subscriber?.onOpenComplete({ params: paramsOf(link) })
  }

  return {
    subscribe(listener) {
      subscriber = listener
      getOpeningLink().then(open, (error) => listener.onOpenComplete({ error: String(error) }))
      const stop = onLink(open)
      return () => {
        subscriber = undefined
        stop()
      }
    },
    openInApp: open,
    logSessionEvent: async () => {},
  }
}
