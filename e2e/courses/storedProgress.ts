import { findProgress } from '@/content/courses/flags'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'

/** Gives a patient the steps completed in some courses, on a day long past. */
export const seedProgress =
  (steps: Record<string, number>, email = patients.empty.email) =>
  (control: Control) => {
    const flags = Object.entries(steps).map(([key, progress]) => ({
      key,
      value: JSON.stringify({ progress, date: '2026-06-01T09:00:00.000Z' }),
    }))
    return control.changeAccount(email, { record: { email, flags } })
  }

export const readProgress = async (control: Control, courseId: string) =>
  findProgress((await control.account(patients.empty.email)).record.flags ?? [], courseId)?.progress
