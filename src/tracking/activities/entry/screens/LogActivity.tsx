import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { NumberPicker } from '@/ui/numberPicker/NumberPicker'
import { useHoldToRepeat } from '@/ui/numberPicker/useHoldToRepeat'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { LogTimeField } from '../../../log/components/LogTimeField'
import { NotesField } from '../../../log/components/NotesField'
import type { ActivityDraft } from '../../../log/drafts'
import type { LogTimeOfForm } from '../../../log/useLogTime'

const texts = 'app.logs.logActivity'

type Props = {
  activity: ActivityDraft
  logTime: LogTimeOfForm
  hasDuration: boolean
  enableNotes: boolean
  minuteSteps: Parameters<typeof useHoldToRepeat>[0]
  onMinutesChange: (typed: string) => void
  onNotesChange: (notes: string) => void
  onLeaveMinutes: () => void
  onSave: () => void
}

/** How long an activity lasted, and when. */
export const LogActivity = ({ activity, logTime, enableNotes, ...props }: Props) => (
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
        onChange={props.onMinutesChange}
        units={`${texts}.units.mins`}
      />
    </View>
    <LogTimeField
      fieldName={`${texts}.time.name`}
      logTime={logTime}
      placeholder={`${texts}.time.placeholder`}
      testID="activityTime"
    />
    {enableNotes && (
      <NotesField
        maxLength={undefined}
        onChangeText={props.onNotesChange}
        placeholder={`${texts}.notes`}
        value={activity.notes}
      />
    )}
  </LogFormPage>
)

const styles = StyleSheet.create({ minutes: { marginVertical: VerticalSpacing.xxl } })
