import type { PlainRoute } from '@/core/navigation/types'

/** Where a link leads. "kelbrin" has no screen, and "" is nowhere. */
export type LinkRoute = PlainRoute | 'kelbrin' | ''

export type LinkTarget = {
  route: LinkRoute
  /** What follows the route's word in a link: an article's id, the link of a page. */
  parameter?: string
  /** What a pressed reminder is about. */
  eventType?: string
  itemId?: string
}

export type BranchState = {
  /** The target that waits to be opened. */
  route: LinkRoute | false
  parameter: string
  allowedToNavigate: boolean
  /** Opened when no target waits at the time navigation is allowed. */
  fallbackRoute: LinkRoute
}

export type WithBranch = { branch: BranchState }
