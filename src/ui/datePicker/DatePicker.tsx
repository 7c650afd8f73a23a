import CalendarDays from 'lucide-react-native/icons/calendar-days'
import Clock from 'lucide-react-native/icons/clock'
import { useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'

import { formatDate, readDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import { territoryDateFormats } from '@/i18n/locales'
import { getSelectedTerritory } from '@/i18n/selectors'
import { useLocale } from '@/i18n/useLocale'
import { isDialog, SystemDatePicker } from '@/platform/datePicker'
import type { DatePickerMode } from '@/platform/datePicker/types'
import { PickerField } from '../pickers/PickerField'
import type { PickerFieldProps } from '../pickers/PickerField'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import { DatePickerSheet } from './DatePickerSheet'
import { startingDate } from './startingDate'

export type DatePickerProps = Omit<PickerFieldProps, 'value' | 'onChange' | 'onChangeText'> & {
  value?: DateLike | null
  mode?: DatePickerMode
  /**
   * Receives each new value as an ISO text in UTC. The value on which the picker opens is reported
   * too: a user who wants just that one picks nothing.
   */
  onChange?: (date: string) => void
  onOpen?: () => void
  onClose?: () => void
  /** The field may stay empty: only what is picked, or agreed to by "Done", fills it. */
  isOptional?: boolean
  /** Where the picker opens while the field is empty; otherwise at the present moment. */
  initialValue?: DateLike | null
  minimumDate?: DateLike
  maximumDate?: DateLike
  /** In place of the way in which the user's territory writes a day, or of the bare time. */
  dateFormat?: string
  /** Shown in place of `error`. */
  customError?: string
  noIcon?: boolean
}

const icons = { date: CalendarDays, time: Clock }

/** A field for a day or a time, which the phone's own picker fills. */
export function DatePicker({
  value,
  mode = 'date',
  onChange,
  onOpen,
  onClose,
  isOptional = false,
  initialValue,
  minimumDate,
  maximumDate,
  dateFormat,
  customError,
  noIcon = false,
  ...fieldProps
}: DatePickerProps) {
  useLocale()
  const territory = useSelector(getSelectedTerritory) ?? 'UK_IRE'
  const [isOpen, setIsOpen] = useState(false)
  const { fieldName, inputNameOptions, error, testID } = fieldProps
  const patterns = { date: territoryDateFormats[territory], time: 'HH:mm' }
  const Icon = icons[mode]
  const name = fieldName && I18n.t(fieldName, inputNameOptions)
  const inputTestID = testID && `${testID}Field-TextInput`

  const start = () => startingDate({ value, initialValue, minimumDate, maximumDate }, new Date())
  const takeStart = () => onChange?.(start().toISOString())
  const open = () => {
    if (!isOptional) takeStart()
    setIsOpen(true)
    onOpen?.()
  }
  const close = () => {
    setIsOpen(false)
    onClose?.()
  }
  const agree = () => {
    if (isOptional && !value) takeStart()
    close()
  }
  const picker = (
    <SystemDatePicker
      accessibilityLabel={name}
      maximumDate={readDate(maximumDate)}
      minimumDate={readDate(minimumDate)}
      mode={mode}
      onChange={(date) => onChange?.(date.toISOString())}
      onClose={close}
      testID={testID && `${testID}DatePicker`}
      value={start()}
    />
  )

  return (
    <>
      <PickerField
        {...fieldProps}
        error={customError ?? error}
        inputTestID={inputTestID}
        isEmpty={false}
        onPress={isOpen ? close : open}
        rightButton={
          !noIcon && (
            <View testID={inputTestID && `${inputTestID}RightButton`}>
              <Icon color={appColors.primary_blue} size={rem(22)} />
            </View>
          )
        }
        value={value ? formatDate(value, dateFormat ?? patterns[mode]) : ''}
      />
      {isDialog ? (
        isOpen && picker
      ) : (
        <DatePickerSheet name={name} isOpen={isOpen} onClose={close} onDone={agree} testID={testID}>
          {picker}
        </DatePickerSheet>
      )}
    </>
  )
}
