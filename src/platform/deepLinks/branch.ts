import branch, { BranchEvent } from 'react-native-branch'

import type { DeepLinks } from './types'

let session: Awaited<ReturnType<typeof branch.createBranchUniversalObject>> | undefined

export const branchLinks: DeepLinks = {
  subscribe: ({ onOpenStart, onOpenComplete }) =>
    branch.subscribe({ onOpenStart: ({ uri }) => onOpenStart(uri), onOpenComplete }),
  openInApp: (link) => branch.openURL(link),
  async logSessionEvent(name) {
    session ??= await branch.createBranchUniversalObject('session', {})
    await new BranchEvent(name, session).logEvent()
  },
}
