import type { Figure } from '@/tracking/log/types'

/** "0.5mg" for a dosage of "0.50". One that is no number stays as stored; empty without any. */
export function formatDosage(dosage?: Figure | null, unit?: string | null) {
  const stored = String(dosage ?? '').trim()
  if (!stored) return ''
  return `${Number.isFinite(Number(stored)) ? Number(stored) : stored}${unit ?? ''}`
}
