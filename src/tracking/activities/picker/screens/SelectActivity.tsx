import { SectionList, View } from 'react-native'

import { SearchBar } from '@/ui/inputs/SearchBar'
import { ListHeader } from '../../../log/components/ListHeader'
import { listStyles, typeList } from '../../../log/components/typeList'
import { TypeRow } from '../../../log/components/TypeRow'
import { UnlessTypesFailed } from '../../../log/components/UnlessTypesFailed'
import type { LogType } from '../../../log/types'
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
    <UnlessTypesFailed>
      <SectionList
        {...typeList}
        renderItem={({ item }) => <TypeRow type={item} onPress={onChoose} />}
        renderSectionHeader={({ section: { title } }) => <ListHeader title={title} />}
        sections={sections}
        stickySectionHeadersEnabled={false}
        testID="listOfActivities"
      />
    </UnlessTypesFailed>
  </View>
)
