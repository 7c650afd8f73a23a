import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { NumberPicker } from '@/ui/numberPicker/NumberPicker'
import { useHoldToRepeat } from '@/ui/numberPicker/useHoldToRepeat'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { LogTimeField } from '../../../log/components/LogTimeField'
import { NotesField } from '../../../log/components/NotesField'
import type { TemperatureDraft } from '../../../log/drafts'
import type { LogTimeOfForm } from '../../../log/useLogTime'
import { ChangeUnitLink } from '../../components/ChangeUnitLink'

const texts = 'app.logs.logTemperature'

type Props = {
  draft: TemperatureDraft
  logTime: LogTimeOfForm
  unitName: string
  isPossible: boolean
  hasNotes: boolean
  onChange: (typed: string) => void
  onIncrement: () => void
  onDecrement: () => void
  onValueLeft: () => void
  onNotesChange: (notes: string) => void
  onSave: () => void
}

export function LogTemperature({ draft, isPossible, ...props }: Props) {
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
          onChange={props.onChange}
          units={props.unitName}
        />
      </View>
      <ChangeUnitLink form="logTemperature" />
      <LogTimeField
        fieldName={`${texts}.time.name`}
        logTime={props.logTime}
        placeholder={`${texts}.time.placeholder`}
      />
      {props.hasNotes && (
        <NotesField
          inputName={`${texts}.notes.name`}
          onChangeText={props.onNotesChange}
          placeholder={`${texts}.notes.placeholder`}
          testID="temperatureNotes"
          value={draft.notes}
        />
      )}
    </LogFormPage>
  )
}

const styles = StyleSheet.create({ picker: { marginTop: VerticalSpacing.xxxl } })
