import type { Page } from 'playwright-core'

import { getKeyName } from '@/accounts/tokens/keyName'
import type { Account } from '@backend/core/state'
import type { Control } from './Control'

/** The stored fields of slices, by the slice's name. */
export type StoredFields = Record<string, object>

/** A phone on which the patient has signed in before, and answered all that the app asks once. */
const settledPhone = ({ id, record }: Account, now: number): StoredFields => ({
  onboarding: { isFirstRun: false },
  permissions: { batteryOptimisation: { permissionState: 'GRANTED' } },
  modalPrompt: { pushNotificationModal: { lastShownDate: new Date(now).toISOString() } },
  log: { lastLog: record.dateCreated },
  reports: { isReportsSummaryNotificationVisible: false },
  user: { id, email: record.email, isAuthenticated: true },
})

// No migration step applies to a record of a later version: its fields are taken as they are.
const LATEST = Number.MAX_SAFE_INTEGER

const fillDatabase = (page: Page, database: string, items: Record<string, string>) =>
  page.evaluate(
    ([name, texts]) =>
      new Promise((resolve) => {
        const opening = indexedDB.open(name)
        opening.onupgradeneeded = () => {
          const store = opening.result.createObjectStore('items')
          for (const [key, text] of Object.entries(texts)) store.put(text, key)
        }
        opening.onsuccess = () => resolve(opening.result.close())
      }),
    [database, items] as const,
  )

/** What a sign-in would have left in the phone's two storages. */
export async function leftBySignIn(control: Control, email: string, stored: StoredFields = {}) {
  const { accessToken, refreshToken } = await control.issueTokens(email)
  const secrets = {
    [getKeyName(email, 'access')]: accessToken,
    [getKeyName(email, 'refresh')]: refreshToken,
  }
  const settled = settledPhone(await control.account(email), await control.now())
  const records = Object.keys({ ...settled, ...stored }).map((slice) => {
    const state = { ...settled[slice], ...stored[slice] }
    return [slice, JSON.stringify({ version: LATEST, state })] as const
  })
  return { secrets, records: Object.fromEntries(records) }
}

/** Leaves that in the browser. The page must be of the app's origin. */
export async function leaveSession(
  page: Page,
  control: Control,
  email: string,
  stored?: StoredFields,
) {
  const { secrets, records } = await leftBySignIn(control, email, stored)
  await fillDatabase(page, 'secrets', secrets)
  await fillDatabase(page, 'store', records)
}
