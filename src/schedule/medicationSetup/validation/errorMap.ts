import type { TranslationKey } from '@/i18n/types'

/** One entry for each reminder time: null where it passes. */
export type TimeErrors = (string | null)[]

/** The error of each field that has one: a translation key, or a finished text. */
export type ErrorMap = Partial<Record<string, string | TimeErrors>>

/** Leaves the fields that pass out. */
export const errorMap = (verdicts: Record<string, string | TimeErrors | false | undefined>) =>
  Object.fromEntries(Object.entries(verdicts).filter(([, verdict]) => verdict)) as ErrorMap

/** The error of a rule, when it is broken. */
export const when = (isBroken: boolean, error: TranslationKey) => isBroken && error
