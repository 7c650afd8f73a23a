/** A step takes the stored fields of an older version and gives those of the next. */
export type MigrationStep = (stored: Record<string, unknown>) => Record<string, unknown>

/** How a slice is kept on the phone. */
export type StoredSlice = {
  /** The version that the slice has now; records of a slice without one are never migrated. */
  version?: number
  /** The steps by the versions that they lead to. */
  steps?: Record<number, MigrationStep>
  /** The fields that are stored, or those that are not; without either all are. */
  keep?: string[]
  leaveOut?: string[]
}

export type StoredSlices = Record<string, StoredSlice>
