import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { behindSpinner } from '@/core/loading/behindSpinner'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { whileSignedIn } from '@/core/signIn/whileSignedIn'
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

function* saveFavourites({ payload }: ActionOf<typeof updateFavouriteSymptomsIds>): Steps {
  const kept = yield* select(getFavouriteSymptomsIds)
  // A programme's priorities are not the user's to remove.
  const wanted = [...payload, ...without(yield* select(getProgramPrioritySymptomsIds), payload)]
  const changes = [
    ...without(kept, wanted).map((identifier) =>
      deleteFavouriteLogTypeRequest({ logClass, identifier }),
    ),
    ...without(wanted, kept).map((identifier) =>
      submitFavouriteLogTypeRequest({ logClass, identifier }),
    ),
  ]
  for (const change of changes) {
    // The choice stays on its form, and the next try sends what the account still lacks.
    if (!(yield* sendAndWait(change)))
      return yield* put(getFavouriteLogTypesRequest({ logClass, ...IN_BACKGROUND }))
  }
  yield* put(setFavouriteSymptomsIds(wanted))
  globalGoBack()
}

export function* favouritesSaga(): Steps {
  yield* onEvery(getFavouriteLogTypesRequest.succeeded, onFavouritesLoaded)
  yield* onLeading(updateFavouriteSymptomsIds, (wish) =>
    behindSpinner(whileSignedIn(saveFavourites(wish))),
  )
}
