import type { CurrentUserRecord } from '../src/accounts/user/types'
import type { checkHealthRequest } from '../src/core/downtime/requests'
import type { AnswerTo } from '../src/core/requests/defineRequest'
import type { getLatestVersionRequest } from '../src/core/version/requests'
import { createDemoPatient } from './demoPatient'

export type Account = {
  id: number
  password: string
  phoneNumberVerified: boolean
  passwordExpireDate: string
  record: CurrentUserRecord
}

export type TokenKind = 'access' | 'refresh'
export type Token = { kind: TokenKind; email: string; expires: number; isRevoked: boolean }

/** What the service says of itself. */
export type Service = {
  health: AnswerTo<typeof checkHealthRequest>
  appVersion: AnswerTo<typeof getLatestVersionRequest>
}

/** All that the stand-in knows; it is gone when the process ends. */
export type State = {
  service: Service
  accounts: Account[]
  tokens: Map<string, Token>
  /** The one-time code last sent to each account, by its address. */
  codes: Map<string, string>
  /** How far the stand-in's clock runs ahead, in milliseconds. */
  clockOffset: number
}

export const createState = (): State => ({
  service: {
    health: { ok: true },
    appVersion: { latest: '1.0.0', minimum: '1.0.0', releaseNotes: '' },
  },
  accounts: [createDemoPatient()],
  tokens: new Map(),
  codes: new Map(),
  clockOffset: 0,
})

export const now = ({ clockOffset }: State) => Date.now() + clockOffset

export const findAccount = ({ accounts }: State, email: string) =>
  accounts.find(({ record }) => record.email.toLowerCase() === email.toLowerCase())
