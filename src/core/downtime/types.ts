export type DownTimeState = {
  isDown: boolean
  /** The end of a planned maintenance as it is shown, or false when none is known. */
  maintenanceUntil: string | false
}

export type WithDownTime = { downTime: DownTimeState }
