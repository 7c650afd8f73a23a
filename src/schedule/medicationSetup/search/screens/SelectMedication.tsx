import { StyleSheet } from 'react-native'

import { KeyboardAvoidingView } from '@/platform/keyboard'
import { SearchBar } from '@/ui/inputs/SearchBar'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { MedicationSearchResult } from '../../../carePlan/types'
import { SearchHint } from '../components/SearchHint'
import { SearchResults } from '../components/SearchResults'

const KEYBOARD_VERTICAL_OFFSET = rem(70)

type Props = {
  searchQuery: string
  results: MedicationSearchResult[]
  searchForAsRequired: boolean
  onChangeQuery: (text: string) => void
  onClear: () => void
  onPick: (result: MedicationSearchResult) => void
  onBack: () => void
}

export const SelectMedication = (props: Props) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={KEYBOARD_VERTICAL_OFFSET}
    style={styles.screen}
  >
    <SearchBar
      placeholder="app.mycare.selectMedicationModal.search"
      value={props.searchQuery}
      onChangeText={props.onChangeQuery}
      onResetText={props.onClear}
      testID="MedicationSearch"
    />
    {props.searchQuery ? (
      <SearchResults results={props.results} onPick={props.onPick} />
    ) : (
      <SearchHint searchForAsRequired={props.searchForAsRequired} onBack={props.onBack} />
    )}
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
})
