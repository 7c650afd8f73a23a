import type { WithCancerTypes } from './types'

export const getCancerTypesList = ({ cancerTypes }: WithCancerTypes) => cancerTypes.list
