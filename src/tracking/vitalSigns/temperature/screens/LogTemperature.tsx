import { StyleSheet, View } from 'react-native'

import type { CalendarDate } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import { NumberPicker } from '@/ui/numberPicker/NumberPicker'
import { useHoldToRepeat } from '@/ui/numberPicker/useHoldToRepeat'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { LogTimeField } from '../../../log/components/LogTimeField'
import { NotesField } from '../../../log/components/NotesField'
import type { FieldChange, TemperatureDraft } from '../../../log/drafts'
import { ChangeUnitLink } from '../../components/ChangeUnitLink'

const texts = 'app.logs.logTemperature'

type Props = {
  day: CalendarDate
  draft: TemperatureDraft
  unitName: string
  isPossible: boolean
  hasNotes: boolean
  onChange: (change: FieldChange<TemperatureDraft>) => void
  onIncrement: () => void
  onDecrement: () => void
  onValueLeft: () => void
  onSave: () => void
}

export function LogTemperature({ draft, isPossible, onChange, ...props }: Props) {
  const buttons = useHoldToRepeat({ increment: props.onIncrement, decrement: props.onDecrement })
  return (
    <LogFormPage
      canSave={isPossible}
      onSave={props.onSave}
      testID="logTemperatureScrollView"
      title={`${texts}.title`}
    >
      <View style={styles.picker}>
        <NumberPicker
          {...buttons}
          accessibilityLabel={I18n.t(`${texts}.title`)}
          errorMessage={isPossible ? undefined : I18n.t(`${texts}.errorMessage`)}
          hasSideUnit
          number={draft.value}
          onBlur={props.onValueLeft}
          onChange={(fieldValue) => onChange({ fieldName: 'value', fieldValue })}
          units={props.unitName}
        />
      </View>
      <ChangeUnitLink form="logTemperature" />
      <LogTimeField
        day={props.day}
        entered={draft.value}
        fieldName={`${texts}.time.name`}
        onChange={(fieldValue) => onChange({ fieldName: 'time', fieldValue })}
        placeholder={`${texts}.time.placeholder`}
        value={draft.time}
      />
      {props.hasNotes && (
        <NotesField
          inputName={`${texts}.notes.name`}
          onChangeText={(fieldValue) => onChange({ fieldName: 'notes', fieldValue })}
          placeholder={`${texts}.notes.placeholder`}
          testID="temperatureNotes"
          value={draft.notes}
        />
      )}
    </LogFormPage>
  )
}

const styles = StyleSheet.create({ picker: { marginTop: VerticalSpacing.xxxl } })
