import type { AvailableCourses } from '@/content/courses/types'
import type { CalendarDate } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { Territory } from '@/i18n/territories'
import type { TemperatureUnitId, WeightUnitId } from './units'

export type UserRole = 'PATIENT' | 'CARER' | 'HEALTHCARE_PRO'

/** The backend takes only the whole list back, so what this version cannot read of it stays there. */
export type UserFlag = { key?: unknown; value?: unknown } | null

/** A research project of the user. */
export type UserProject = {
  projectId: string
  name?: string
  /** One of `USER_PROJECT_STATUS`, or one that this version doesn't know. */
  status?: string
  consentGiven?: boolean
  dateConsentGiven?: Instant | null
  /** Whole weeks; without any the participation has no end. */
  projectPeriod?: number | null
  imageUrl?: string | null
  imageThumbnailUrl?: string | null
  /** Markdown. */
  disclaimer?: string | null
  /** Markdown. */
  consentMessage?: string | null
}

/** The account as the backend keeps it. */
export type CurrentUserRecord = {
  email: string
  firstName?: string
  lastName?: string
  phoneNumber?: string
  emailVerified?: boolean
  userRole?: UserRole | ''
  territory?: { code: Territory }
  timezone?: string
  dateCreated?: Instant
  dob?: CalendarDate | null
  gender?: string | null
  ethnicity?: string | null
  signupCancerStage?: string | null
  signupCancerTypes?: string[]
  signupActiveTreatments?: string[]
  /** `withCatalogueIds` reads them. */
  cancerTypes?: unknown[]
  weeklyEmailConsent?: boolean
  marketingConsent?: boolean
  disableFreeText?: boolean
  disableNotes?: Record<string, boolean>
  flags?: UserFlag[]
  availableCourses?: AvailableCourses
  temperatureUnit?: TemperatureUnitId
  weightUnit?: WeightUnitId
  projects?: UserProject[]
}

/** The order of what was heard of the account, in which no older answer undoes a newer one. */
export type AccountNews = {
  count: number
  /** When the last answer of each type was asked for. */
  askedAt: Partial<Record<string, number>>
  /** When the newest answer so far was asked for. */
  readAt: number
  /** When something of it was last changed here; `Infinity` while the change is on its way. */
  changedAt: { units: number; flags: number; profile: number; timezone: number }
}

export type UserState = {
  isAuthenticated: boolean
  isMixpanelIdentified: boolean
  /** A push or a link has asked for the consent to the partner hospital's research. */
  kelbrinConsentModalVisible: boolean
  id: string | number | null
  email: string
  phoneNumber: string
  phoneNumberVerified: boolean
  firstName: string
  lastName: string
  /** Unknown until an e-mail address could be tested. */
  isEmployee: boolean | null
  hasNoActiveTreatments: boolean
  role: UserRole | ''
  flags: UserFlag[] | null
  isNewUser: boolean
  emailVerified: boolean
  weeklyEmailConsent: boolean
  marketingConsent: boolean
  dateCreated: Instant | null
  dateOfBirth: CalendarDate | null
  disableFreeText: boolean
  temperatureUnit: TemperatureUnitId | ''
  weightUnit: WeightUnitId | ''
  /** A change of them got no clear answer, and the account has not been read since. */
  areUnitsUncertain: boolean
  news: AccountNews
  disableNotes: Record<string, boolean>
  projects: UserProject[]
  timezone?: string
  // Earlier versions kept the tokens here; they are moved into the secure store at the next start.
  accessToken: string | null
  refreshToken: string | null
}

export type WithUser = { user: UserState }
