import { SectionList, View } from 'react-native'

import { ListHeader } from '../../../log/components/ListHeader'
import { listStyles, typeList } from '../../../log/components/typeList'
import { UnlessTypesFailed } from '../../../log/components/UnlessTypesFailed'
import { FavouriteType } from '../../../log/types'
import type { LogType } from '../../../log/types'
import { SymptomItem } from '../components/SymptomItem'
import { SymptomSearch } from '../components/SymptomSearch'
import type { PickerSection } from '../pickerSections'

type Props = {
  sections: PickerSection[]
  programPriorityIds: string[]
  /** Stays the same function, or every row is drawn again at every letter. */
  onSymptomClick: (symptom: LogType) => void
  onEditFavourites: () => void
  onSuggest: () => void
}

export function SelectSymptom({ sections, programPriorityIds, ...props }: Props) {
  const favouriteTypeOf = ({ identifier }: LogType) =>
    programPriorityIds.includes(identifier) ? FavouriteType.PROGRAM : FavouriteType.USER

  return (
    <View style={listStyles.page}>
      <SymptomSearch onSuggest={props.onSuggest} />
      <UnlessTypesFailed>
        <SectionList
          {...typeList}
          renderItem={({ item, section }) => (
            <SymptomItem
              favouriteType={section.key === 'favourites' ? favouriteTypeOf(item) : undefined}
              onPress={props.onSymptomClick}
              symptom={item}
            />
          )}
          renderSectionHeader={({ section: { title, showButton } }) => (
            <ListHeader onEdit={props.onEditFavourites} showButton={showButton} title={title} />
          )}
          sections={sections}
          stickySectionHeadersEnabled={false}
        />
      </UnlessTypesFailed>
    </View>
  )
}
