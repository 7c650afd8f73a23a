import isAlike from 'fast-deep-equal'

import type { EditedValues } from '../types'

const fieldsOf = Object.keys as (values: EditedValues) => (keyof EditedValues)[]

export const isChanged = (values: EditedValues, initialValues: EditedValues) =>
  fieldsOf(initialValues).some((field) => !isAlike(values[field], initialValues[field]))
