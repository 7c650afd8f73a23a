import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { searchMedicationRequest } from '../../../carePlan/requests'
import { getSearchMedicationQuery } from '../../../carePlan/selectors'
import { listSidePadding } from './MedicationRow'

/** A search that failed must not say that there is no such medicine. */
export function NothingFound() {
  const dispatch = useDispatch()
  const searchQuery = useSelector(getSearchMedicationQuery)

  return useHasFailed(searchMedicationRequest) ? (
    <LoadFailure
      onRetry={() => dispatch(searchMedicationRequest({ searchQuery }))}
      style={styles.failure}
    />
  ) : (
    <LocalisedText
      translationKey="app.mycare.selectMedicationModal.noMedications"
      typography="description"
      textAlign="center"
      style={styles.nothing}
      testID="noMedicationsFound"
    />
  )
}

const styles = StyleSheet.create({
  failure: { margin: Spacing.m },
  nothing: { marginVertical: 'auto', paddingHorizontal: listSidePadding },
})
