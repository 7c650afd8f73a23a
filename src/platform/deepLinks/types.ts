/** What the link service knows of an open, under its own names. */
export type BranchOpenParams = {
  '~referring_link'?: string
  /** The link, when it is not one of the service's hosted ones. */
  '+non_branch_link'?: string
  '+clicked_branch_link'?: boolean
  /** Where a hosted link was set up to lead. */
  $deeplink_path?: string
}

export type OpenListener = {
  onOpenStart: (uri?: string | null) => void
  onOpenComplete: (outcome: { error?: string | null; params?: BranchOpenParams }) => void
}

export type DeepLinks = {
  /** Tells of each link that opens the app, the one at its start too. Gives back the way to stop. */
  subscribe: (listener: OpenListener) => () => void
  /** The subscriber hears of the link as of one from outside. */
  openInApp: (link: string) => void
  logSessionEvent: (name: string) => Promise<void>
}
