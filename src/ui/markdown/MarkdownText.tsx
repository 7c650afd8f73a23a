import { lexer } from 'marked'
import { useMemo } from 'react'

import { crashReporting } from '../../platform/crashReporting'
import { openLink } from '../../platform/links'
import { ErrorBoundary } from '../errors/ErrorBoundary'
import { Apology } from '../text/Apology'
import { Blocks } from './Blocks'
import type { MarkdownProps } from './Markdown'
import { markdownStyles } from './markdownStyles'

export function MarkdownText({
  markdownBody,
  styles,
  onLinkPress,
  onLinkPressSuccess,
  onLinkPressFailed,
}: MarkdownProps) {
  const tokens = useMemo(() => lexer(markdownBody), [markdownBody])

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
