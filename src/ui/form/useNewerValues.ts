import isAlike from 'fast-deep-equal'
import { useLayoutEffect, useRef } from 'react'
import type { FieldValues, UseFormReturn } from 'react-hook-form'

/** Fields that say one thing only together: one that the user has changed keeps the others too. */
type FieldGroup<Values> = readonly (keyof Values)[]

/** The newer values, but for the fields that were changed since the form was opened. */
function withNewer<Values extends FieldValues>(
  typed: Values,
  { opened, newer }: { opened: Values; newer: Values },
  groups: readonly FieldGroup<Values>[] = [],
): Values {
  const isChanged = (field: keyof Values) => !isAlike(typed[field], opened[field])
  const isKept = (field: string) =>
    (groups.find((group) => group.includes(field)) ?? [field]).some(isChanged)
  const kept = Object.entries(typed).filter(([field]) => isKept(field))
  return { ...newer, ...Object.fromEntries(kept) }
}

/**
 * An open form follows the record that it was opened on: without this, a save would bring back
 * what another screen or another phone has changed since.
 */
export function useNewerValues<Values extends FieldValues, Checked>(
  { getValues, setValues, resetDefaultValues }: UseFormReturn<Values, unknown, Checked>,
  newer: Values,
  groups?: readonly FieldGroup<Values>[],
) {
  const followed = useRef(newer)

  useLayoutEffect(() => {
    const opened = followed.current
    if (isAlike(opened, newer)) return
    followed.current = newer
    setValues(withNewer(getValues(), { opened, newer }, groups), { shouldValidate: true })
    resetDefaultValues(newer)
  }, [getValues, groups, newer, resetDefaultValues, setValues])
}
