/*
 * Draws one day as a round checkbox whose state comes entirely from its props. Choice fills the
 * circle, and an error recolours its border and label.
 */
import { StyleSheet, View } from 'react-native'

import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

type Props = {
  /**
   * Read out by screen readers, while label is the text drawn inside the circle.
   */
  name: string
  label: string
  isChosen: boolean
  hasError: boolean
  onPress: () => void
  testID?: string
}

/**
 * Width and height are twice this value, so the border radius makes a full circle.
 */
const dayCircleRadius = rem(20)

/** Takes a seventh of its row. */
export function DayCircle({ name, label, isChosen, hasError, onPress, testID }: Props) {
  // Light on the filled circle, dark on the empty one; an error overrides both.
  const ink = isChosen ? 'primary_white' : 'primary_plum'
  return (
    <ChoiceArea
      accessibilityLabel={name}
      isChosen={isChosen}
      onPress={onPress}
      role="checkbox"
      style={styles.place}
      testID={testID}
    >
      <View style={[styles.circle, isChosen && styles.chosen, hasError && styles.wrong]}>
        <LocalisedText
          verbatim={label}
          typography="smallDescriptionSemiBold"
          color={hasError ? 'accent_redAlert' : ink}
        />
      </View>
    </ChoiceArea>
  )
}

/**
 * Seven places of 14.28% come to 99.96%, so a week fits in a wrapping row without pushing out the
 * seventh day.
 */
const styles = StyleSheet.create({
  place: {
    width: '14.28%',
    minHeight: 44,
    paddingVertical: rem(3),
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: 2 * dayCircleRadius,
    height: 2 * dayCircleRadius,
    borderRadius: dayCircleRadius,
    borderWidth: 1,
    borderColor: appColors.primary_plum,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: appColors.primary_plum },
  wrong: { borderColor: appColors.accent_redAlert },
})
