import { shallowEqual } from 'react-redux'

import type { EditedValues } from '../types'

const fieldsOf = Object.keys as (values: EditedValues) => (keyof EditedValues)[]

export const isChanged = (values: EditedValues, initialValues: EditedValues) =>
  fieldsOf(initialValues).some((field) => !shallowEqual(values[field], initialValues[field]))
