import isAlike from 'fast-deep-equal'
import { useLayoutEffect, useRef } from 'react'
import type { FieldValues, UseFormReturn } from 'react-hook-form'

import { isRecord } from '@/core/reading/readers'

/** Fields that belong together: once the user has changed one, none of them is replaced. */
type FieldGroup<Values> = readonly (keyof Values)[]

/** The newer value, unless the user has changed it; of a record, field by field. */
function newest(typed: unknown, opened: unknown, newer: unknown): unknown {
  if (isAlike(typed, opened)) return newer
  if (!isRecord(typed) || !isRecord(opened) || !isRecord(newer)) return typed
  const fields = Object.keys({ ...newer, ...typed })
  return Object.fromEntries(
    fields.map((field) => [field, newest(typed[field], opened[field], newer[field])]),
  )
}

export type Renewal<Values> = { opened: Values; newer: Values }

/** The values of an open form after its record has changed from the one that it opened on. */
export function withNewer<Values extends FieldValues>(
  typed: Values,
  { opened, newer }: Renewal<Values>,
  groups: readonly FieldGroup<Values>[] = [],
): Values {
  const isChanged = (field: keyof Values) => !isAlike(typed[field], opened[field])
  const kept = groups.filter((group) => group.some(isChanged)).flat()
  const values = newest(typed, opened, newer) as Values
  return { ...values, ...Object.fromEntries(kept.map((field) => [field, typed[field]])) }
}

/**
 * An open form follows the record that it was opened on: without this, a save would bring back
 * what another screen or another phone has changed since.
 */
export function useNewerValues<Values extends FieldValues, Checked>(
  { getValues, setValues, resetDefaultValues }: UseFormReturn<Values, unknown, Checked>,
  newer: Values,
  merge: (typed: Values, renewal: Renewal<Values>) => Values = withNewer,
) {
  const followed = useRef(newer)

  useLayoutEffect(() => {
    const opened = followed.current
    if (isAlike(opened, newer)) return
    followed.current = newer
    setValues(merge(getValues(), { opened, newer }), { shouldValidate: true })
    resetDefaultValues(newer)
  }, [getValues, merge, newer, resetDefaultValues, setValues])
}
