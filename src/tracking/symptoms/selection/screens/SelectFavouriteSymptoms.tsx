import { FlatList, StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { listStyles, typeList } from '../../../log/components/typeList'
import { UnlessTypesFailed } from '../../../log/components/UnlessTypesFailed'
import type { LogType } from '../../../log/types'
import { FavouriteChoice } from '../components/FavouriteChoice'
import { SymptomSearch } from '../components/SymptomSearch'

const texts = 'app.logs.selectFavouriteSymptom'

type Props = {
  symptoms: LogType[]
  favouriteSymptomsIds: string[]
  programPriorityIds: string[]
  /** Stays the same function, or every row is drawn again at every letter and tick. */
  updateFavouriteSymptom: (identifier: string) => void
  onSave: () => void
}

const Heading = ({ withHint }: { withHint: boolean }) => (
  <View style={styles.heading}>
    <LocalisedText translationKey={`${texts}.title`} role="heading" typography="h3" />
    {withHint && <LocalisedText translationKey={`${texts}.hint`} typography="smallDescription" />}
  </View>
)

export const SelectFavouriteSymptoms = ({ favouriteSymptomsIds, ...props }: Props) => (
  <View style={listStyles.page}>
    <SymptomSearch />
    <UnlessTypesFailed>
      <FlatList
        {...typeList}
        contentContainerStyle={styles.roomForSave}
        data={props.symptoms}
        ListHeaderComponent={<Heading withHint={favouriteSymptomsIds.length === 0} />}
        renderItem={({ item }) => (
          <FavouriteChoice
            isLocked={props.programPriorityIds.includes(item.identifier)}
            isTicked={favouriteSymptomsIds.includes(item.identifier)}
            onToggle={props.updateFavouriteSymptom}
            symptom={item}
          />
        )}
      />
    </UnlessTypesFailed>
    <PrimaryButton externalStyles={styles.save} onPress={props.onSave} title="app.general.save" />
  </View>
)

const styles = StyleSheet.create({
  heading: { gap: Spacing.xs, paddingHorizontal: Spacing.xl, paddingVertical: Spacing.l },
  roomForSave: { paddingBottom: rem(100) },
  save: {
    position: 'absolute',
    bottom: Spacing.l,
    ...elevationShadowStyle(4, appColors.primary_black),
  },
})
