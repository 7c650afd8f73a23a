import { StyleSheet, View } from 'react-native'

import type { CalendarDate } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import { NumberPicker } from '@/ui/numberPicker/NumberPicker'
import { useHoldToRepeat } from '@/ui/numberPicker/useHoldToRepeat'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { LogTimeField } from '../../../log/components/LogTimeField'
import { NotesField } from '../../../log/components/NotesField'
import type { ActivityDraft, FieldChange } from '../../../log/drafts'

const texts = 'app.logs.logActivity'

type Props = {
  day: CalendarDate
  activity: ActivityDraft
  hasDuration: boolean
  enableNotes: boolean
  minuteSteps: Parameters<typeof useHoldToRepeat>[0]
  onChange: (change: FieldChange<ActivityDraft>) => void
  onLeaveMinutes: () => void
  onSave: () => void
}

/** How long an activity lasted, and when. */
export const LogActivity = ({ day, activity, enableNotes, onChange, ...props }: Props) => (
  <LogFormPage
    canSave={props.hasDuration}
    onSave={props.onSave}
    saveTitle={`${texts}.save`}
    title={`${texts}.title.activity`}
    titleOptions={{ activity: activity.title.toLowerCase() }}
  >
    <View style={styles.minutes}>
      <NumberPicker
        {...useHoldToRepeat(props.minuteSteps)}
        accessibilityLabel={I18n.t(`${texts}.units.mins`)}
        errorMessage={props.hasDuration ? undefined : I18n.t(`${texts}.errorMessage`)}
        number={activity.duration}
        onBlur={props.onLeaveMinutes}
        onChange={(fieldValue) => onChange({ fieldName: 'duration', fieldValue })}
        units={`${texts}.units.mins`}
      />
    </View>
    <LogTimeField
      day={day}
      fieldName={`${texts}.time.name`}
      onChange={(fieldValue) => onChange({ fieldName: 'time', fieldValue })}
      placeholder={`${texts}.time.placeholder`}
      testID="activityTime"
      value={activity.time}
    />
    {enableNotes && (
      <NotesField
        maxLength={undefined}
        onChangeText={(fieldValue) => onChange({ fieldName: 'notes', fieldValue })}
        placeholder={`${texts}.notes`}
        value={activity.notes}
      />
    )}
  </LogFormPage>
)

const styles = StyleSheet.create({ minutes: { marginVertical: VerticalSpacing.xxl } })
