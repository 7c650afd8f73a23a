import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { toggled } from '@/ui/form/toggled'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { updateFavouriteSymptomsIds } from '../../../log/actions'
import {
  getFavouriteSymptomsIds,
  getProgramPrioritySymptomsIds,
  getSearchSymptomResults,
  getSymptoms,
  isSearching,
} from '../../../log/catalogueSelectors'
import { SelectFavouriteSymptoms } from './SelectFavouriteSymptoms'

type Choice = { identifier: string; isTicked: boolean }

// Choices are laid over the stored favourites, so that those which arrive late are not deleted.
const withChoice = (ids: string[], { identifier, isTicked }: Choice) =>
  ids.includes(identifier) === isTicked ? ids : toggled(ids, identifier)

export function SelectFavouriteSymptomsContainer() {
  useScreenTracking()
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const stored = useSelector(getFavouriteSymptomsIds)
  const [choices, setChoices] = useState<Choice[]>([])
  const ticked = choices.reduce(withChoice, stored)

  const toggle = useLatestCallback((identifier: string) =>
    setChoices([...choices, { identifier, isTicked: !ticked.includes(identifier) }]),
  )
  const save = () => {
    dispatch(updateFavouriteSymptomsIds(ticked))
    trackEvent('AddedPrioritisedSymptom', { 'Symptom IDs': ticked.join(',') })
  }

  return (
    <SelectFavouriteSymptoms
      favouriteSymptomsIds={ticked}
      onSave={save}
      programPriorityIds={useSelector(getProgramPrioritySymptomsIds)}
      symptoms={useSelector(useSelector(isSearching) ? getSearchSymptomResults : getSymptoms)}
      updateFavouriteSymptom={toggle}
    />
  )
}
