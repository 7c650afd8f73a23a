import type { UnknownAction } from '@reduxjs/toolkit'

import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { isRefusal } from '@/core/requests/failure'
import type { FailedAction } from '@/core/requests/types'
import type { Control } from '@e2e/support/Control'
import { faultsBetween } from './changes'
import type { Change } from './changes'
import type { Line } from './line'
import type { Phone } from './phone'
import { recordsOf } from './records'
import type { Records } from './records'

/** Saves what stands in a form, as it is or corrected; tells whether it was told to be saved. */
type Form = (isCorrected: boolean) => Promise<boolean>
type Request = {
  succeeded: { match: (action: unknown) => boolean }
}

/** Uses the phone, and knows what to expect of it. */
export class Patient {
  private openForm?: Form
  private records: Records = {}

  constructor(
    readonly phone: Phone,
    readonly line: Line,
    readonly control: Control,
  ) {}

  /** Does something that changes one record at most; tells whether it was told to be saved. */
  async expects(change: Change | undefined, act: () => Promise<boolean>) {
    const before = this.records
    const isSaved = await act()
    this.records = await recordsOf(this.control)
    const faults = faultsBetween(before, this.records, change, isSaved)
    if (faults.length) throw new Error(faults.join('\n'))
    return isSaved
  }

  async saves(change: Change, request: Request, ...actions: UnknownAction[]) {
    return this.expects(change, async () => {
      const heard = await this.phone.does(...actions)
      const refusal = heard.find((action) => isRefusal((action as FailedAction).status))
      if (refusal && !change.key) throw new Error(`refused: ${JSON.stringify(refusal)}`)
      return heard.some(request.succeeded.match)
    })
  }

  async fillsIn(form: Form) {
    this.openForm = form
    jest.mocked(globalGetCurrentRoute).mockReturnValue({ key: `form ${Date.now()}`, name: '' })
    await this.savesForm(false)
  }

  /** A form that could not be saved stays open. */
  async savesForm(isCorrected: boolean) {
    if (!(await this.openForm?.(isCorrected))) return
    this.closesForm()
  }

  closesForm() {
    this.openForm = undefined
    jest.mocked(globalGetCurrentRoute).mockReturnValue({ key: 'home', name: '' })
  }
}
