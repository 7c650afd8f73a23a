import { useDispatch, useSelector } from 'react-redux'

import { SearchBar } from '@/ui/inputs/SearchBar'
import { resetSearchSymptomQuery, setSearchSymptomQuery } from '../../../log/actions'
import { getSearchSymptomQuery } from '../../../log/catalogueSelectors'

/** The one search of the picker and the choice of favourites. */
export function SymptomSearch({ onSuggest }: { onSuggest?: () => void }) {
  const dispatch = useDispatch()
  return (
    <SearchBar
      onChangeText={(searchQuery) => dispatch(setSearchSymptomQuery({ searchQuery }))}
      onResetText={() => dispatch(resetSearchSymptomQuery())}
      onRightButtonPress={onSuggest}
      placeholder="app.logs.selectSymptom.searchPlaceholder"
      value={useSelector(getSearchSymptomQuery)}
    />
  )
}
