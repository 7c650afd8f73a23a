import type { AppColor } from '@/ui/theme/colors'
import type { Figure } from '../../log/types'

type WakeupFeeling = Figure | null | undefined

export const isBadSleep = (wakeupFeeling: WakeupFeeling) => Number(wakeupFeeling) <= 0.5

/** A word for the feeling on waking, from 0 to 1; none where there is no number. */
export function getSleepQualityRate(feeling: WakeupFeeling): { text: string; color?: AppColor } {
  const value = Number(feeling)
  if (Number.isNaN(value)) return { text: '' }
  if (value === 0 && feeling !== null) return { text: 'Very bad', color: 'accent_redAlert' }
  if (value <= 0.25) return { text: 'Bad', color: 'accent_redAlert' }
  if (value <= 0.5) return { text: 'Ok', color: 'primary_purple' }
  return { text: value <= 0.75 ? 'Good' : 'Very good', color: 'primary_purple' }
}
