import { record, text, word } from '@/core/reading/readers'
import type { CancerTypeRecord } from './cancerTypes/types'
import type { ProfileCancerType } from './types'

const aCancerType = record<ProfileCancerType>(
  { cancerType: word },
  { diagnosisDate: text, cancerStage: text },
)

/** Accounts of earlier days hold plain names, in place of records or in them. */
const readEntry = (entry: unknown) =>
  aCancerType(typeof entry === 'string' ? { cancerType: entry } : entry, new Set())

const idOf = (name: string, catalogue: CancerTypeRecord[]) =>
  catalogue.find(({ value }) => value === name)?.id ?? name

export const withCatalogueIds = (
  cancerTypes: unknown[],
  catalogue: CancerTypeRecord[],
): ProfileCancerType[] =>
  cancerTypes
    .flatMap((entry) => readEntry(entry) ?? [])
    .map((entry) => ({ ...entry, cancerType: idOf(entry.cancerType, catalogue) }))

/** The account takes only the whole list back, with what this version cannot read of it. */
export const unreadCancerTypes = (cancerTypes: unknown[]) =>
  cancerTypes.filter((entry) => !readEntry(entry))
