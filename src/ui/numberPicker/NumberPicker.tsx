import { StyleSheet, TextInput, View } from 'react-native'

import { FieldError } from '../inputs/FieldError'
import { formatComa } from '../inputs/formatters'
import { keyOrText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { RoundSansFont } from '../theme/fonts'
import { Spacing } from '../theme/spacing'
import { rem } from '../theme/units'
import { StepButton } from './StepButton'

// Larger than any enlarged text already, so it keeps its size and the buttons their room.
const FONT_SIZE = rem(40)
const DIGIT_WIDTH = 0.64 * FONT_SIZE

type Props = {
  number: number | string
  /** A translation key, or a finished text. */
  units: string
  /** The unit stands beside the number, not under it. */
  hasSideUnit?: boolean
  /** A finished text. */
  errorMessage?: string
  /** What the number is, for those who hear it. */
  accessibilityLabel: string
  onChange: (typed: string) => void
  onBlur: () => void
  onPressInAdd: () => void
  onPressInMinus: () => void
  onPressOut: () => void
  testID?: string
}

/**
 * A large number to type or to step through. Its owner holds it, steps by `useHoldToRepeat`, and
 * refuses what is not an `isShortNumber`.
 */
export function NumberPicker({ hasSideUnit = false, errorMessage, testID, ...props }: Props) {
  const text = String(props.number)
  const name = testID ?? 'null'
  const color = appColors[errorMessage ? 'accent_redAlert' : 'primary_plum']
  const width = Math.max(Math.max(text.length, 1) * DIGIT_WIDTH, 44)

  return (
    <View>
      <View style={styles.row} testID={testID}>
        <StepButton
          direction="decrease"
          onPressIn={props.onPressInMinus}
          onPressOut={props.onPressOut}
          testID={`${name}LessButton`}
        />
        <View style={[styles.value, hasSideUnit && styles.valueBesideUnit]}>
          <TextInput
            accessibilityLabel={props.accessibilityLabel}
            allowFontScaling={false}
            aria-invalid={!!errorMessage}
            keyboardType="numeric"
            onBlur={props.onBlur}
            onChangeText={(typed) => props.onChange(formatComa(typed.trim()))}
            returnKeyType="done"
            selectTextOnFocus
            style={[styles.large, styles.field, { color, width }]}
            testID={`${name}TextInput`}
            value={text}
          />
          {hasSideUnit ? (
            <LocalisedText
              {...keyOrText(props.units)}
              allowFontScaling={false}
              color={errorMessage ? 'accent_redAlert' : 'primary_blue'}
              style={styles.large}
            />
          ) : (
            <LocalisedText {...keyOrText(props.units)} typography="smallDescription" upperCase />
          )}
        </View>
        <StepButton
          direction="increase"
          onPressIn={props.onPressInAdd}
          onPressOut={props.onPressOut}
          testID={`${name}MoreButton`}
        />
      </View>
      <FieldError error={errorMessage} textAlign="center" />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // Of one width, so that a held button stays under the finger when the number grows.
  value: { width: rem(200), flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  valueBesideUnit: { flexDirection: 'row', gap: Spacing.xs },
  large: { fontFamily: RoundSansFont.semiBold, fontSize: FONT_SIZE },
  // A text that is too long scrolls between the buttons.
  field: {
    flexShrink: 1,
    minWidth: 0,
    maxWidth: '100%',
    minHeight: 44,
    padding: 0,
    textAlign: 'right',
  },
})
