import { FlatList, StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Separator } from '@/ui/screen/Separator'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import type { MedicationRecord } from '../../../carePlan/types'
import { listSidePadding, MedicationRow } from '../components/MedicationRow'

const TEXTS = 'app.mycare.addAsRequiredMedication'

type Props = {
  medications: MedicationRecord[]
  onLog: (medication: MedicationRecord) => void
  onAddNew: () => void
}

const Heading = () => (
  <>
    <View style={styles.heading}>
      <LocalisedText translationKey={`${TEXTS}.recent.title`} typography="h2" role="heading" />
      <LocalisedText translationKey={`${TEXTS}.recent.description`} typography="smallDescription" />
    </View>
    <Separator />
  </>
)

export const ViewAsRequiredMedications = ({ medications, onLog, onAddNew }: Props) => (
  <View style={styles.screen} testID="ViewAsRequiredMedications">
    <FlatList
      data={medications}
      keyExtractor={({ medicationId }) => medicationId}
      renderItem={({ item }) => (
        <MedicationRow
          name={item.name}
          dose={`${item.dosage} ${item.dosageUnit}`}
          onPress={() => onLog(item)}
        />
      )}
      ListHeaderComponent={Heading}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={Separator}
    />
    <PrimaryButton
      title={`${TEXTS}.addNew`}
      onPress={onAddNew}
      externalStyles={styles.add}
      testID="AddNewAsRequiredMedication"
    />
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
  heading: { gap: Spacing.xs, paddingHorizontal: listSidePadding, paddingVertical: Spacing.l },
  add: {
    alignSelf: 'stretch',
    marginHorizontal: Spacing.screenX,
    marginTop: Spacing.m,
    marginBottom: VerticalSpacing.xxl,
  },
})
