import { allTagId, favouriteTag, favouriteTagId, recentArticlesTagId } from './tags'
import type { ArticleTag, SelectedTags } from './types'

const standsAlone = (id: string) => id === favouriteTagId || id === recentArticlesTagId

/** The filter after a press on a tag. Topics combine; favourites and recent reads do not. */
export function withTagPressed(selected: SelectedTags, tag: ArticleTag): SelectedTags {
  const { [tag.id]: wasSelected, ...others } = selected
  if (tag.id === allTagId) return {}
  if (tag.id === recentArticlesTagId) return { [tag.id]: tag }
  if (wasSelected) return others
  if (tag.id === favouriteTagId) return { [tag.id]: favouriteTag }
  return { ...(Object.keys(others).some(standsAlone) ? {} : others), [tag.id]: tag }
}

export const isTagActive = (selected: SelectedTags, { id }: ArticleTag) =>
  id === allTagId ? Object.keys(selected).length === 0 : id in selected

/** The filter as a part of the list's address. */
export function getUrlParameters(selected: SelectedTags = {}) {
  if (recentArticlesTagId in selected) return '&read=true'
  return Object.keys(selected)
    .map((id) => (id === favouriteTagId ? '&favourites=true' : `&tags=${id}`))
    .join('')
}
