import type { Action } from 'redux'

import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { behindSpinner } from '@/core/loading/behindSpinner'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { endOfRun } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import {
  setFavouriteSymptomsIds,
  setProgramPrioritySymptomsIds,
  updateFavouriteSymptomsIds,
} from './actions'
import { getFavouriteSymptomsIds, getProgramPrioritySymptomsIds } from './catalogueSelectors'
import {
  deleteFavouriteLogTypeRequest,
  getFavouriteLogTypesRequest,
  submitFavouriteLogTypeRequest,
} from './requests'
import { FavouriteType } from './types'
import type { FavouriteLogType } from './types'

const logClass = 'SYMPTOMS'

const identifiersOf = (favourites: FavouriteLogType[]) =>
  favourites.map(({ identifier }) => identifier)

function* onFavouritesLoaded({
  payload,
  response,
}: ActionOf<typeof getFavouriteLogTypesRequest.succeeded>): Steps {
  if (payload.logClass !== logClass) return
  const favourites = response.data
  const priorities = favourites.filter(
    ({ favouriteType }) => favouriteType === FavouriteType.PROGRAM,
  )
  yield* put(setFavouriteSymptomsIds(identifiersOf(favourites)))
  yield* put(setProgramPrioritySymptomsIds(identifiersOf(priorities)))
}

const without = (list: string[], others: string[]) => list.filter((one) => !others.includes(one))

const endsOfChange = [
  endOfRun(deleteFavouriteLogTypeRequest),
  endOfRun(submitFavouriteLogTypeRequest),
]

/** Whether the user is still signed in when the last one has ended, however each of them did. */
function* sendInTurn(changes: Action[]): Steps<boolean> {
  for (const change of changes) {
    yield* put(change)
    if (logUserOut.match(yield* takeFirst(...endsOfChange, logUserOut))) return false
  }
  return true
}

function* saveFavourites({ payload }: ActionOf<typeof updateFavouriteSymptomsIds>): Steps {
  const kept = yield* select(getFavouriteSymptomsIds)
  // A programme's priorities are not the user's to remove.
  const wanted = [...payload, ...without(yield* select(getProgramPrioritySymptomsIds), payload)]
  const isStillSignedIn = yield* sendInTurn([
    ...without(kept, wanted).map((identifier) =>
      deleteFavouriteLogTypeRequest({ logClass, identifier }),
    ),
    ...without(wanted, kept).map((identifier) =>
      submitFavouriteLogTypeRequest({ logClass, identifier }),
    ),
  ])
  if (!isStillSignedIn) return
  yield* put(setFavouriteSymptomsIds(wanted))
  globalGoBack()
}

export function* favouritesSaga(): Steps {
  yield* onEvery(getFavouriteLogTypesRequest.succeeded, onFavouritesLoaded)
  yield* onLeading(updateFavouriteSymptomsIds, (wish) => behindSpinner(saveFavourites(wish)))
}
