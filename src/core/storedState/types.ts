import type { Reader } from '../reading/readers'

/** A step takes the stored fields of an older version and gives those of the next. */
export type MigrationStep = (stored: Record<string, unknown>) => Record<string, unknown>

/** How a slice is kept on the phone. */
export type StoredSlice = {
  /**
   * The steps by the versions that they lead to; the highest is the slice's version now. Records
   * of a slice without steps are never migrated.
   */
  steps?: Record<number, MigrationStep>
  /** The fields that are stored, or those that are not; without either all are. */
  keep?: string[]
  leaveOut?: string[]
  /** How the fields are read that hold something of the backend's, or that start as null. */
  reads?: Reader<object>
  /** What is written in place of a state that may grow too large. */
  shorten?(state: Record<string, unknown>): Record<string, unknown>
}

export type StoredSlices = Record<string, StoredSlice>
