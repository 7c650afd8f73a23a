import { contains, placeOf } from '@/core/searching/contains'
import type { Article } from '../types'

const charactersLimit = 20
const headingDots = '...'
const charactersLimitWithHeadingDots = charactersLimit - headingDots.length

export type Runs = { lead: string; found: string; rest: string }

export function splitAtMatch(text: string, sought: string): Runs {
  const start = placeOf(sought, text)
  if (start < 0) return { lead: text, found: '', rest: '' }
  const end = start + sought.length
  return { lead: text.slice(0, start), found: text.slice(start, end), rest: text.slice(end) }
}

/** Shortens the lead, so that the match is seen on a single line. */
export const asExcerpt = (runs: Runs): Runs =>
  runs.found && runs.lead.length >= charactersLimit
    ? { ...runs, lead: headingDots + runs.lead.slice(-charactersLimitWithHeadingDots) }
    : runs

/**
 * The backend also finds a text in an article's body, so nothing is left out of its answer for
 * lacking the text in what is loaded here.
 */
export function findInArticles(articles: Article[], sought: string, isAnswer: boolean) {
  const authors = new Set(articles.map(({ author }) => author ?? ''))
  const withSnippet = articles.filter(({ snippet }) => snippet)
  const found = withSnippet.filter(({ snippet }) => contains(snippet, sought))
  const others = withSnippet.filter(({ snippet }) => !contains(snippet, sought))
  return {
    authors: [...authors].filter((author) => contains(author, sought)),
    titles: articles.filter(({ header }) => contains(header, sought)),
    texts: isAnswer ? [...found, ...others] : found,
  }
}
