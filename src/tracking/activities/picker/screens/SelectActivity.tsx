import { SectionList, StyleSheet, View } from 'react-native'

import { SearchBar } from '@/ui/inputs/SearchBar'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { listStyles, typeList } from '../../../log/components/typeList'
import type { LogType } from '../../../log/types'
import { ActivityItem } from '../components/ActivityItem'
import type { ActivitySection } from '../selectors'

type Props = {
  sections: ActivitySection[]
  query: string
  onSearch: (query: string) => void
  onResetSearch: () => void
  onSuggest: () => void
  /** Stays the same function, or every row is drawn again at every letter. */
  onChoose: (activity: LogType) => void
}

export const SelectActivity = ({ sections, query, onChoose, ...search }: Props) => (
  <View style={listStyles.page}>
    <SearchBar
      onChangeText={search.onSearch}
      onResetText={search.onResetSearch}
      onRightButtonPress={search.onSuggest}
      placeholder="app.logs.selectActivity.searchPlaceholder"
      testID="searchActivityInput"
      value={query}
    />
    <SectionList
      {...typeList}
      renderItem={({ item }) => <ActivityItem activity={item} onPress={onChoose} />}
      renderSectionHeader={({ section: { title } }) => (
        <LocalisedText translationKey={title} role="heading" style={styles.title} typography="h3" />
      )}
      sections={sections}
      stickySectionHeadersEnabled={false}
      testID="listOfActivities"
    />
  </View>
)

const styles = StyleSheet.create({
  title: { paddingHorizontal: Spacing.xl, paddingTop: Spacing.xl, paddingBottom: Spacing.m },
})
