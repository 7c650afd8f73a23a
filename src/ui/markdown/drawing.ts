import type { MarkdownStyles } from './markdownStyles'

/** What every element of a markdown text is drawn with. */
export type Drawing = { styles: MarkdownStyles; pressLink: (target: string) => void }
