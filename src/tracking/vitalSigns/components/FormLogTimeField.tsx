import type { ComponentProps } from 'react'
import { useWatch } from 'react-hook-form'

import type { WallTime } from '@/core/time/wallTime'
import { useFormField } from '@/ui/form/useFormField'
import { LogTimeField } from '../../log/components/LogTimeField'

/** The field `time` of the form around it. */
export function FormLogTimeField(props: ComponentProps<typeof LogTimeField>) {
  const { value, error, change } = useFormField<WallTime>('time', {
    validateOnTouchImmediately: true,
  })
  const entered = JSON.stringify({ ...useWatch(), time: undefined })
  return <LogTimeField {...props} entered={entered} error={error} onChange={change} value={value} />
}
