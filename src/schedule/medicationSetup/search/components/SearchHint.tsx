import { StyleSheet, View } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { MedicationSearchPicture } from '@/ui/pictures/MedicationSearchPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = { searchForAsRequired: boolean; onBack: () => void }

/** Stands where the results will be, until something is typed. */
export const SearchHint = ({ searchForAsRequired, onBack }: Props) => (
  <View style={styles.space}>
    <View style={styles.hint}>
      <MedicationSearchPicture size={rem(60)} />
      <LocalisedText
        translationKey={
          searchForAsRequired
            ? 'app.mycare.addAsRequiredMedication.searchHint'
            : 'app.mycare.selectMedicationModal.searchTextHint'
        }
        typography="description"
        textAlign="center"
        style={styles.text}
      />
    </View>
    <OutlineButton
      title="app.mycare.selectMedicationModal.backText"
      onPress={onBack}
      externalStyles={styles.back}
    />
  </View>
)

const styles = StyleSheet.create({
  space: { flex: 1, paddingHorizontal: Spacing.screenX },
  hint: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.m },
  text: { opacity: 0.5 },
  back: { marginTop: 0, marginBottom: VerticalSpacing.xxl },
})
