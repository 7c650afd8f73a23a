import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { NumberPicker } from '../numberPicker/NumberPicker'
import { useHoldToRepeat } from '../numberPicker/useHoldToRepeat'
import { Spacing } from '../theme/spacing'

export function NumberPickersSection() {
  const [number, setNumber] = useState<number | string>(20)
  const whole = Math.round(Number(number)) || 0
  const stepBy = (step: number) => () => setNumber(whole + step)
  const picker = {
    ...useHoldToRepeat({ increment: stepBy(1), decrement: stepBy(-1) }),
    number,
    onChange: setNumber,
    onBlur: () => setNumber(whole),
  }
  return (
    <View style={styles.pickers}>
      <NumberPicker {...picker} accessibilityLabel="Minutes" units="Mins" />
      <NumberPicker {...picker} accessibilityLabel="Degrees" hasSideUnit units="°C" />
      <NumberPicker
        {...picker}
        accessibilityLabel="Refused"
        errorMessage="This cannot be right."
        hasSideUnit
        units="°F"
      />
    </View>
  )
}

const styles = StyleSheet.create({ pickers: { gap: Spacing.xxl, marginTop: Spacing.xxl } })
