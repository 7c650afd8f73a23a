import { StyleSheet, View } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { MedicationSearchPicture } from '@/ui/pictures/MedicationSearchPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'
import { VerticalSpacing } from '@/ui/theme/spacing'

type Props = { searchForAsRequired: boolean; onBack: () => void }

/** Stands where the results will be, until something is typed. */
export const SearchHint = ({ searchForAsRequired, onBack }: Props) => (
  <View style={styles.space}>
    <EmptyNotice
      Picture={MedicationSearchPicture}
      text={
        searchForAsRequired
          ? 'app.mycare.addAsRequiredMedication.searchHint'
          : 'app.mycare.selectMedicationModal.searchTextHint'
      }
    />
    <OutlineButton
      title="app.mycare.selectMedicationModal.backText"
      onPress={onBack}
      externalStyles={styles.back}
    />
  </View>
)

const styles = StyleSheet.create({
  space: { flex: 1 },

  back: { marginTop: 0, marginBottom: VerticalSpacing.xxl },
})
