import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { Route } from '@/core/navigation/routes'
import { onLinkTo } from '@/notifications/links/targetEffects'
import { getContent, getKQVTVideoLink, setKQVTVideoLink } from './actions'
import { findVideoLink, isContentLink, KQVTVideoLink } from './links'
import { getContentRequest } from './requests'

type PageArrived = ActionOf<typeof getContentRequest.succeeded>

function* onGetContent({ payload }: ActionOf<typeof getContent>): Steps {
  if (isContentLink(payload.contentLink)) yield* put(getContentRequest(payload))
}

function* onGetContentSuccess({ payload, response }: PageArrived): Steps {
  if (payload.isKQVTVideo) yield* put(setKQVTVideoLink(findVideoLink(response.data.mobiledoc)))
}

function* onGetKQVTVideo(): Steps {
  yield* put(getContentRequest({ contentLink: KQVTVideoLink, isKQVTVideo: true }))
}

export function* contentSaga(): Steps {
  yield* onEvery(getContent, onGetContent)
  yield* onLinkTo(Route.Content, ({ parameter = '' }) =>
    put(getContent({ contentLink: parameter })),
  )
  yield* onEvery(getContentRequest.succeeded, onGetContentSuccess)
  yield* onEvery(getKQVTVideoLink, onGetKQVTVideo)
}
