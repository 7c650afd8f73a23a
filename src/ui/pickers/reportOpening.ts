export type OpeningReports = {
  /** Called when the sheet has opened. */
  onFocus?: () => void
  /** Called when the sheet has closed, in whichever way. */
  onBlur?: () => void
}

/** Turns the resting places of a sheet, -1 when closed, into the reports of a field. */
export const reportOpening =
  ({ onFocus, onBlur }: OpeningReports) =>
  (index: number) =>
    index === -1 ? onBlur?.() : onFocus?.()
