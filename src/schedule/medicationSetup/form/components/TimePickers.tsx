import Plus from 'lucide-react-native/icons/plus'
import Trash from 'lucide-react-native/icons/trash-2'
import { StyleSheet, View } from 'react-native'

import { formatTime } from '@/core/time/dates'
import { atClockTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { I18n } from '@/i18n/I18n'
import { IconButton } from '@/ui/buttons/IconButton'
import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import { defaultInputHeight, defaultTopMargin, inputNameHeight } from '@/ui/inputs/inputSizes'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { shieldStep } from '@/ui/touch/hastyPresses'
import type { TimeErrors } from '../../validation/errorMap'
import { timesForCount } from '../timesForCount'

type Props = {
  times: WallTime[]
  /** Times may be added and removed by hand. */
  isCountFree: boolean
  errors?: TimeErrors
  onChange: (times: WallTime[]) => void
}

export function TimePickers({ times, isCountFree, errors, onChange }: Props) {
  if (times.length === 0) return null
  const change = (place: number, picked: WallTime) =>
    onChange(times.map((time, index) => (index === place ? picked : time)))
  const remove = (place: number) => {
    // The next time moves up under the finger.
    shieldStep()
    onChange(times.filter((_, index) => index !== place))
  }

  return (
    <View>
      {times.map((time, index) => (
        <View key={index} style={styles.row} testID={`reminderTime-${index}`}>
          <DatePicker
            mode="time"
            value={time}
            onChange={(picked) => change(index, atClockTime(time, formatTime(picked)))}
            fieldName={index === 0 ? 'app.mycare.timePicker.name' : undefined}
            placeholder="app.mycare.timePicker.placeholder"
            error={errors?.[index] ?? undefined}
            containerStyle={[styles.field, index > 0 && styles.further]}
            testID="reminderTime"
          />
          {isCountFree && times.length > 1 && (
            <IconButton
              Icon={Trash}
              label={I18n.t('app.mycare.timePicker.remove', {
                time: formatTime(time),
              })}

              onPress={() => remove(index)}
              style={[styles.bin, index > 0 ? styles.further : styles.belowLabel]}
              strokeWidth={1.5}
            />
          )}
        </View>
      ))}
      {isCountFree && (
        <OutlineButton
          title="app.mycare.timePicker.add"
          leftTitleAccessory={<Plus color={appColors.primary_blue} size={rem(20)} />}
          onPress={() => onChange(timesForCount(times, times.length + 1, new Date()))}
          isRepeatable
          externalStyles={styles.add}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  field: { flex: 1 },
  further: { marginTop: Spacing.s },
  belowLabel: { marginTop: defaultTopMargin + inputNameHeight + 4 },
  bin: { height: defaultInputHeight, alignItems: 'flex-end' },
  add: { alignSelf: 'flex-start', minWidth: 0, marginTop: Spacing.m, paddingVertical: 0 },
})
