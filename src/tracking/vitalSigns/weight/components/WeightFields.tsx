import { StyleSheet } from 'react-native'

import { weightUnitsMap } from '@/accounts/user/units'
import type { WeightUnitId } from '@/accounts/user/units'
import { formatComa } from '@/ui/inputs/formatters'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { FieldPair } from '../../components/FieldPair'

const texts = 'app.logs.logWeight.input'
const { fullUnit1, unit2 } = weightUnitsMap.stones

const StonesAndPounds = () => (
  <FieldPair
    left={
      <FormTextInput
        name="stones"
        accessibilityLabel={fullUnit1}
        inputName={`${texts}.name`}
        keyboardType="number-pad"
        maxLength={3}
        placeholder={`${texts}.unit`}
        placeholderOptions={{ unit: fullUnit1 }}
        testID="weightInputStones"
        validateOnTouchImmediately
      />
    }
    right={
      <FormTextInput
        name="stLbs"
        accessibilityLabel={unit2}
        fieldNameStyle={styles.blank}
        inputName={`${texts}.name`}
        keyboardType="number-pad"
        maxLength={2}
        placeholder={`${texts}.unit`}
        placeholderOptions={{ unit: unit2 }}
        testID="weightInputPounds"
        validateOnTouchImmediately
      />
    }
  />
)

export const WeightFields = ({ unit }: { unit: WeightUnitId }) =>
  unit === 'stones' ? (
    <StonesAndPounds />
  ) : (
    <FormTextInput
      name="value"
      inputName={`${texts}.name`}
      keyboardType="decimal-pad"
      maxLength={6}
      placeholder={`${texts}.placeholder`}
      placeholderOptions={{ unit: weightUnitsMap[unit].name }}
      testID="weightInput"
      transform={formatComa}
      validateOnTouchImmediately
    />
  )

// The second name only keeps its room, so that the two fields line up.
const styles = StyleSheet.create({ blank: { opacity: 0 } })
