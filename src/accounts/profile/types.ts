import type { Territory } from '@/i18n/territories'
import type { UserRole } from '../user/types'

/** One cancer type of the user; `cancerType` is an id of the backend's catalogue. */
export type ProfileCancerType = {
  cancerType: string
  diagnosisDate?: string
  cancerStage?: string
}

export type PersonalData = { dateOfBirth: string; gender: string; ethnicity: string }

/** What the app knows of the user's diagnosis and person. */
export type CompleteProfileState = {
  role: UserRole | '' | null
  /** As the account holds them. */
  cancerTypes: unknown[]
  activeTreatments: string[] | null
  personalData: PersonalData
  isProfileCompleted: boolean
  /** The account's territory, or the one chosen before the sign-up. It outlives a sign-out. */
  selectedTerritory: Territory | null
}

export type WithCompleteProfile = { completeProfile: CompleteProfileState }
