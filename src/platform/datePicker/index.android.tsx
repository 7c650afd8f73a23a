import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'

import type { SystemDatePickerProps } from './types'

export const isDialog = true

/** The system's dialog, which is open for as long as this is drawn. */
export function SystemDatePicker({ onChange, onClose, ...settings }: SystemDatePickerProps) {
  const { mode } = settings
  const close = useEffectEvent(onClose)
  const pick = useEffectEvent((date: Date) => {
    onClose()
    onChange(date)
  })
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...settings,
      is24Hour: true,
      onValueChange: (_, date) => pick(date),
      onDismiss: () => close(),
      onError: () => close(),
    }),
  )

  useEffect(() => {
    open()
    return () => void DateTimePickerAndroid.dismiss(mode)
  }, [mode])
  return null
}
