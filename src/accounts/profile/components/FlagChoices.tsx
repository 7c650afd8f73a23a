import CircleCheck from 'lucide-react-native/icons/circle-check-big'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { optionFrame } from '@/ui/buttons/optionFrame'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

export type FlagChoice<Id> = { id: Id; name: string; Flag: ComponentType<{ size: number }> }

type Props<Id> = {
  choices: readonly FlagChoice<Id>[]
  selected?: Id | null
  /** Without it the choice is only shown. */
  onSelect?: (id: Id) => void
  style?: StyleProp<ViewStyle>
  testIDPrefix: string
}

/** Countries or languages by their flags, of which one is chosen. */
export const FlagChoices = <Id extends string>({
  choices,
  selected,
  onSelect,
  style,
  testIDPrefix,
}: Props<Id>) => (
  <View role="radiogroup" style={[styles.choices, style]}>
    {choices.map(({ id, name, Flag }) => (
      <ChoiceArea
        key={id}
        disabled={!onSelect}
        isChosen={id === selected}
        onPress={() => onSelect?.(id)}
        role="radio"
        style={optionFrame}
        testID={`${testIDPrefix}-${id}`}
      >
        <Flag size={rem(36)} />
        <LocalisedText verbatim={name} typography="descriptionSemiBold" style={styles.name} />
        {id === selected ? (
          <CircleCheck color={appColors.primary_purple} size={rem(20)} />
        ) : (
          <View style={styles.noMark} />
        )}
      </ChoiceArea>
    ))}
  </View>
)

const styles = StyleSheet.create({
  choices: { gap: VerticalSpacing.s, marginTop: VerticalSpacing.xxxl },
  name: { flex: 1 },
  noMark: {
    width: rem(20),
    height: rem(20),
    backgroundColor: appColors.background_gray_2,
    borderRadius: rem(10),
  },
})
