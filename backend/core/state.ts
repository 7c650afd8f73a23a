import type { CurrentUserRecord } from '@/accounts/user/types'
import type { checkHealthRequest } from '@/core/downtime/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { dayIn } from '@/core/time/zones'
import type { getLatestVersionRequest } from '@/core/version/requests'
import {
  createDemoPatient,
  createEmptyPatient,
  createHeavyPatient,
} from '@backend/accounts/patients'
import { found } from './refusal'

export type Account = {
  id: number
  password: string
  phoneNumberVerified: boolean
  passwordExpireDate: string
  record: CurrentUserRecord
  /** The made-up past with which the account starts. */
  past?: 'empty' | 'demo' | 'heavy'
}

export type TokenKind = 'access' | 'refresh'
export type Token = { kind: TokenKind; accountId: number; expires: number; isRevoked: boolean }

/** What the service says of itself. */
export type Service = {
  health: AnswerTo<typeof checkHealthRequest>
  appVersion: AnswerTo<typeof getLatestVersionRequest>
}

/** When the stand-in starts, and the zone in which its patients live. */
export type Start = { time: number; zone: string }

/** What all features of the stand-in share; it is gone when the process ends. */
export type State = {
  start: Start
  service: Service
  accounts: Account[]
  tokens: Map<string, Token>
  /** The one-time code last sent to each account, by its id. */
  codes: Map<number, string>
  /** How far the stand-in's clock runs ahead, in milliseconds. */
  clockOffset: number
}

export const createState = (start: Start): State => ({
  start,
  service: {
    health: { ok: true },
    appVersion: { latest: '1.0.0', minimum: '1.0.0', releaseNotes: '' },
  },
  accounts: [createDemoPatient, createEmptyPatient, createHeavyPatient].map((create) =>
    create(start.zone),
  ),
  tokens: new Map(),
  codes: new Map(),
  clockOffset: start.time - Date.now(),
})

export const now = ({ clockOffset }: State) => Date.now() + clockOffset

export const findAccount = ({ accounts }: State, email: string) =>
  accounts.find(({ record }) => record.email.toLowerCase() === email.toLowerCase())

export const namedAccount = (state: State, { email }: { email: string }) =>
  found(findAccount(state, email), 'account')

export const zoneOf = (state: State, { record }: Account) => record.timezone ?? state.start.zone
export const todayOf = (state: State, account: Account) => dayIn(zoneOf(state, account), now(state))
