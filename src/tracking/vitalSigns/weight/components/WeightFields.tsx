import type { ComponentProps } from 'react'
import { useWatch } from 'react-hook-form'
import { StyleSheet } from 'react-native'

import { weightUnitsMap } from '@/accounts/user/units'
import type { WeightUnitId } from '@/accounts/user/units'
import { formatComa } from '@/ui/inputs/formatters'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { FieldPair } from '../../components/FieldPair'

const texts = 'app.logs.logWeight.input'
const { fullUnit1, unit1, unit2 } = weightUnitsMap.stones

/** The unit stands behind what is typed, as the placeholder is gone then. */
function WeightInput({ unit, ...input }: ComponentProps<typeof FormTextInput> & { unit: string }) {
  const typed = useWatch({ name: input.name })
  return (
    <FormTextInput
      placeholderOptions={{ unit }}
      {...input}
      inputName={`${texts}.name`}
      rightButton={!!typed && <LocalisedText verbatim={unit} typography="smallDescription" />}
      validateOnTouchImmediately
    />
  )
}

const StonesAndPounds = ({ onEntry }: { onEntry: () => void }) => (
  <FieldPair
    left={
      <WeightInput
        name="stones"
        accessibilityLabel={fullUnit1}
        keyboardType="number-pad"
        onChangeEffect={onEntry}
        placeholder={`${texts}.unit`}
        placeholderOptions={{ unit: fullUnit1 }}
        testID="weightInputStones"
        unit={unit1}
      />
    }
    right={
      <WeightInput
        name="stLbs"
        accessibilityLabel={unit2}
        fieldNameStyle={styles.blank}
        keyboardType="number-pad"
        onChangeEffect={onEntry}
        placeholder={`${texts}.unit`}
        testID="weightInputPounds"
        unit={unit2}
      />
    }
  />
)

type Props = { unit: WeightUnitId; onEntry: () => void }

export const WeightFields = ({ unit, onEntry }: Props) =>
  unit === 'stones' ? (
    <StonesAndPounds onEntry={onEntry} />
  ) : (
    <WeightInput
      name="value"
      keyboardType="decimal-pad"
      maxLength={6}
      onChangeEffect={onEntry}
      placeholder={`${texts}.placeholder`}
      testID="weightInput"
      transform={formatComa}
      unit={weightUnitsMap[unit].name}
    />
  )

// The second name only keeps its room, so that the two fields line up.
const styles = StyleSheet.create({ blank: { opacity: 0 } })
