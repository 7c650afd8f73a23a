import { I18n } from '@/i18n/I18n'
import type { AppColor } from '@/ui/theme/colors'
import { latestFirst } from '../log/lists'
import type { LogEntry } from '../log/types'

/** The bands of the scale from its top down; both ends belong to a band. */
export const feelingDegrees = [
  { id: 1, start: 81, end: 100, about: 'I feel fully in control' },
  { id: 2, start: 61, end: 80, about: 'I feel mostly in control' },
  { id: 3, start: 41, end: 60, about: 'I feel so-so' },
  { id: 4, start: 21, end: 40, about: 'I am somewhat struggling' },
  { id: 5, start: 0, end: 20, about: 'I am struggling' },
]

export const degreeOf = (value: number) =>
  feelingDegrees.find(({ start, end }) => start <= value && value <= end)

/** "I feel mostly in control, 80 %" */
export const spokenFeeling = (value: number) =>
  [degreeOf(value)?.about, `${value} %`].filter(Boolean).join(', ')

const HIGHEST_STRUGGLING = 40

/** The help that the notice leads to is written for the UK and Ireland. */
export const needsStrugglingNotice = (value: number, territory: string | null) =>
  territory === 'UK_IRE' && value <= HIGHEST_STRUGGLING

type Feeling = Pick<LogEntry, 'data' | 'date'>

export const percentOf = ({ data }: Feeling) => Math.round(Number(data.value) * 100)

/** "55% in control" */
export const feelingText = (feeling: Feeling) =>
  I18n.t('app.logs.feelingItem.text', { value: percentOf(feeling) })

export const latestFeelingText = (feelings: Feeling[]) =>
  feelings.length > 0 ? feelingText(latestFirst(feelings)[0]) : null

export function feelingColor({ data }: Feeling): AppColor {
  if (Number(data.value) <= 0.33) return 'accent_redAlert'
  return Number(data.value) <= 0.66 ? 'accent_orange' : 'accent_green'
}
