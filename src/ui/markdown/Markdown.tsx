import { lexer } from 'marked'
import { useMemo } from 'react'

import { crashReporting } from '@/platform/crashReporting'
import { openLink } from '@/platform/links'
import { ErrorBoundary } from '../errors/ErrorBoundary'
import { Apology } from '../text/Apology'
import { Blocks } from './Blocks'
import { markdownStyles } from './markdownStyles'
import type { MarkdownStyles } from './markdownStyles'

type Props = {
  markdownBody: string | null | undefined
  /** Each element named here takes this style in place of its own. */
  styles?: Partial<MarkdownStyles>
  /** Takes over every press on a link. */
  onLinkPress?: (target: string) => void
  onLinkPressSuccess?: () => void
  onLinkPressFailed?: () => void
}

/** A text of the backend in markdown. */
export function Markdown({
  markdownBody,
  styles,
  onLinkPress,
  onLinkPressSuccess,
  onLinkPressFailed,
}: Props) {
  const tokens = useMemo(() => lexer(markdownBody ?? ''), [markdownBody])

  const reportClosedLink = (url: string) => {
    const tags = { url }
    crashReporting.captureException(new Error("Couldn't open the link!"), {
      level: 'warning',
      tags,
    })
    onLinkPressFailed?.()
  }
  const pressLink = (target: string) => {
    if (onLinkPress) return onLinkPress(target)
    if (!target) return
    openLink(target).then(onLinkPressSuccess, () => reportClosedLink(target))
  }

  return (
    <ErrorBoundary fallback={() => <Apology />}>
      <Blocks tokens={tokens} drawing={{ styles: { ...markdownStyles, ...styles }, pressLink }} />
    </ErrorBoundary>
  )
}
