import type { CancerTypeRecord } from './cancerTypes/types'
import type { ProfileCancerType } from './types'

/** Accounts of earlier days hold plain names, in place of records or in them. */
type Stored = ProfileCancerType | string

const idOf = (name: string, catalogue: CancerTypeRecord[]) =>
  catalogue.find(({ value }) => value === name)?.id ?? name

export const withCatalogueIds = (
  cancerTypes: Stored[] | null | undefined,
  catalogue: CancerTypeRecord[],
): ProfileCancerType[] =>
  (cancerTypes ?? [])
    .map((entry) => (typeof entry === 'string' ? { cancerType: entry } : entry))
    .map((entry) => ({ ...entry, cancerType: idOf(entry.cancerType, catalogue) }))
