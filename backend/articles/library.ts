import type { FastifyRequest } from 'fastify'

import type { Article } from '@/content/articles/types'
import { DAY } from '@/core/time/durations'
import { mediaAddress } from '@backend/content/mediaRoutes'
import { accountData } from '@backend/core/accountData'
import type { State } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { everyday } from './texts/everyday'
import { food } from './texts/food'
import { bodyOf } from './texts/text'
import { treatment } from './texts/treatment'

/** The shelves are dealt out in turn, so that every page has something of each. */
export const library = [everyday, food, treatment]
  .flatMap((shelf) => shelf.map((text, place) => ({ text, place })))
  .sort((one, other) => one.place - other.place)
  .map(({ text }, index) => ({ ...text, articleId: String(index + 1) }))

type Reader = { favourites: Set<string>; readAt: Map<string, number> }

export const readerOf = accountData<Reader>({
  empty: () => ({ favourites: new Set(), readAt: new Map() }),
  demo: ({ time }) => ({
    favourites: new Set(['2', '7', '10']),
    readAt: new Map([
      ['7', time - DAY],
      ['5', time - DAY - 60_000],
      ['10', time - 4 * DAY],
    ]),
  }),
})

export type ServedArticle = Article & { articleId: string; tags: string[] }

/** The whole library as the sender of a request sees it, with their own marks. */
export function articlesFor(state: State, request: FastifyRequest): ServedArticle[] {
  const { favourites, readAt } = readerOf(state, accountOf(state, request))
  return library.map((text) => {
    const { articleId, header, snippet, author, tags } = text
    const picture = mediaAddress(request, `${text.picture}.jpg`)
    const read = readAt.get(articleId)
    return {
      articleId,
      header,
      snippet,
      author,
      tags,
      thumbnailUrl: picture,
      imageUrl: picture,
      body: bodyOf(text, mediaAddress(request, 'breathing.mp4')),
      readTime: text.hasFilm ? 3 : 2,
      favourite: favourites.has(articleId),
      read: read === undefined ? null : new Date(read).toISOString(),
    }
  })
}
