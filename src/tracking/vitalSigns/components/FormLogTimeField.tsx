import type { ComponentProps } from 'react'

import type { WallTime } from '@/core/time/wallTime'
import { useFormField } from '@/ui/form/useFormField'
import { LogTimeField } from '../../log/components/LogTimeField'

/** The field `time` of the form around it. */
export function FormLogTimeField(props: ComponentProps<typeof LogTimeField>) {
  const { value, error, change } = useFormField<WallTime>('time', {
    validateOnTouchImmediately: true,
  })
  return <LogTimeField {...props} error={error} onChange={change} value={value} />
}
