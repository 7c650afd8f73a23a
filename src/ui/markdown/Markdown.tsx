import { useEffect, useState } from 'react'
import type { ComponentType } from 'react'

import type { MarkdownStyles } from './markdownStyles'

export type MarkdownProps = {
  markdownBody: string
  /** Each element named here takes this style in place of its own. */
  styles?: Partial<MarkdownStyles>
  /** Takes over every press on a link. */
  onLinkPress?: (target: string) => void
  onLinkPressSuccess?: () => void
  onLinkPressFailed?: () => void
}

let MarkdownText: ComponentType<MarkdownProps> | undefined

/** A text of the backend in markdown. What draws it is loaded when the first such text is shown. */
export function Markdown(props: MarkdownProps) {
  const [isLoaded, setIsLoaded] = useState(MarkdownText !== undefined)

  useEffect(() => {
    if (isLoaded) return
    import('./MarkdownText').then((loaded) => {
      MarkdownText = loaded.MarkdownText
      setIsLoaded(true)
    })
  }, [isLoaded])

  return MarkdownText && <MarkdownText {...props} />
}
