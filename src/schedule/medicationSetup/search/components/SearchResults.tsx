import { FlatList, StyleSheet, View } from 'react-native'

import { Separator } from '@/ui/screen/Separator'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { MedicationSearchResult } from '../../../carePlan/types'
import { listSidePadding, MedicationRow } from './MedicationRow'
import { NothingFound } from './NothingFound'

type Props = {
  results: MedicationSearchResult[]
  onPick: (result: MedicationSearchResult) => void
}

const SearchHeader = () => (
  <View style={styles.header}>
    <LocalisedText
      translationKey="app.mycare.searchHeader.text"
      typography="smallDescriptionSemiBold"
      role="heading"
    />
  </View>
)

export const SearchResults = ({ results, onPick }: Props) =>
  results.length === 0 ? (
    <NothingFound />
  ) : (
    <FlatList
      data={results}
      keyExtractor={({ externalId }) => String(externalId)}
      renderItem={({ item }) => (
        <MedicationRow
          name={item.name}
          isChecked={!!item.dateCreated}
          onPress={() => onPick(item)}
          testID={`medicationItem-${item.name}`}
        />
      )}
      ListHeaderComponent={SearchHeader}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={Separator}
      contentContainerStyle={styles.list}
      keyboardShouldPersistTaps="always"
    />
  )

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: listSidePadding,
    paddingVertical: Spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: appColors.border_gray_2,
  },
  list: { paddingBottom: rem(115) },
})
