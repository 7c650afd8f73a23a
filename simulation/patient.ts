import { clearToastNotification } from '@/core/errors/actions'
import type { ModalId } from '@/core/modals/modalIds'
import { isRefusal } from '@/core/requests/failure'
import type { FailedAction } from '@/core/requests/types'
import { crashReporting } from '@/platform/crashReporting'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'
import { faultsBetween } from './changes'
import type { Change } from './changes'
import type { Interruption } from './interruptions'
import type { Line } from './line'
import { faultsOfAdvice, faultsOfModals } from './modals'
import { Phone } from './phone'
import type { Press } from './phone'
import type { Questions } from './questionnaireForm'
import { email, recordsOf } from './records'
import type { Records } from './records'
import { faultsShownOn } from './shown'
import { signIn } from './signIn'
import type { Credentials } from './signIn'

/** Saves a form, as it was filled in or corrected. Gives whether the app says that it was saved. */
type Form = (isCorrected: boolean) => Promise<boolean>
type Success = { match: (action: unknown) => boolean }

/** The backend has no reason to refuse a new record, unless what it belongs to is gone. */
const isUnjust = ({ status }: Partial<FailedAction>) => isRefusal(status) && status !== 404

/** Uses the phone, and knows what to expect of it. */
export class Patient {
  phone: Phone
  /** What comes in the middle of the next save. */
  interruption?: Interruption & { after: number }
  private openForm?: Form
  /** The form of the questionnaire that is open. */
  questions?: { shown?: Questions }
  /** What the patient remembers to have answered. */
  answers: Record<string, string> = {}
  /** What the backend holds by now. */
  records: Records = {}
  /** Whether the phone has heard of all that has happened. */
  private isUpToDate = true
  modalsRead: ModalId[] = []

  constructor(
    readonly line: Line,
    readonly control: Control,
  ) {
    this.phone = new Phone(line)
  }

  async opensPhone() {
    await this.phone.open()
    this.records = await recordsOf(this.control)
  }

  /**
   * Lets something happen, and checks that the backend has made these changes and no others. Gives
   * whether it succeeded.
   */
  async expects(changes: Change[], happens: () => Promise<boolean>) {
    const before = this.records
    const isSaved = await happens()
    this.records = await recordsOf(this.control)
    this.complain(faultsBetween(before, this.records, changes, isSaved))
    return isSaved
  }

  async saves(changes: Change[], success: Success, ...presses: Press[]) {
    const { interruption } = this
    this.interruption = undefined
    if (interruption) return this.savesUntil(interruption, changes, presses)
    const wasGood = this.line.isGood
    const isSaved = await this.expects(changes, async () => {
      const heard = await this.phone.does(clearToastNotification(), ...presses)
      if (changes.some(({ key }) => !key))
        this.complain(heard.filter(isUnjust).map((refusal) => JSON.stringify(refusal)))
      return heard.some(success.match)
    })
    const { error, modals } = this.phone.state
    const isTold = !!error.message || modals.currentModal === 'TIMEZONE_MODAL'
    if (!isSaved && !isTold) this.complain(['nobody says that it failed'])
    if (!wasGood || !this.line.isGood) this.isUpToDate = false
    await this.looks()
    this.complain(
      faultsOfAdvice(
        this.modalsRead,
        changes.flatMap(({ warning = [] }) => warning),
      ),
    )
    return isSaved
  }

  /** Interrupts a save. The changes may have been made by then, or not. */
  private async savesUntil(
    { after, happens, recovers }: Interruption & { after: number },
    changes: Change[],
    presses: Press[],
  ) {
    await this.expects(changes, async () => {
      presses.forEach(this.phone.press)
      await jest.advanceTimersByTimeAsync(after)
      await happens(this.phone)
      return false
    })
    this.closesForms()
    this.answers = {}
    await recovers(this)
    return false
  }

  /** Another phone of the patient does something. */
  async doesElsewhere(change: Change, method: string, path: string, body?: object) {
    this.isUpToDate = false
    await this.expects([change], async () => {
      await this.control.sendAs(email, method, `api/v1/${path}`, body)
      return true
    })
  }

  /** On a bad line the phone does not hear of a new day. */
  async waits(milliseconds: number) {
    const wasGood = this.line.isGood
    await this.phone.letPass(milliseconds)
    if (!wasGood || !this.line.isGood) this.isUpToDate = false
  }

  async returnsAfter(milliseconds: number) {
    await this.phone.leave()
    await this.phone.letPass(milliseconds)
    await this.looksAnew(() => this.phone.comeBack())
  }

  /** Turns to the lists in an app that has stayed in front. */
  async opensLists() {
    await this.looksAnew(() => this.phone.openLists())
  }

  async restartsAfter(milliseconds: number) {
    await this.phone.end()
    await this.phone.letPass(milliseconds)
    await this.startsPhone()
  }

  async startsPhone() {
    this.phone = new Phone(this.line)
    this.closesForms()
    await this.looksAnew(() => this.phone.open())
  }

  /** Signs in on a good line, with nothing left of the last session. */
  async signsIn(user: Credentials = patients.empty) {
    this.closesForms()
    this.line.condition = 'good'
    await signIn(this.phone, this.control, user)
    await this.returnsAfter(0)
  }

  private closesForms() {
    this.openForm = undefined
    this.questions = undefined
  }

  /** Fills a form in. One that is left open is saved later, whatever has changed meanwhile. */
  async fillsIn(form: Form, isLeftOpen = false) {
    this.openForm = form
    if (!isLeftOpen) await this.savesForm(false)
  }

  /** A form that could not be saved stays open. */
  async savesForm(isCorrected: boolean) {
    if (await this.openForm?.(isCorrected)) this.openForm = undefined
  }

  private async looksAnew(shows: () => Promise<unknown>) {
    const wasGood = this.line.isGood
    await this.expects([], () => shows().then(() => true))
    this.isUpToDate = wasGood && this.line.isGood
    await this.looks()
  }

  private async looks() {
    this.modalsRead = []
    this.complain(faultsOfModals(this.phone, this.modalsRead))
    const { activeRequests } = this.phone.state.loading
    if (activeRequests.length) this.complain([`the spinner waits for ${activeRequests}`])
    const reports = jest.mocked(crashReporting.captureException).mock.calls
    const exceptions = reports.filter(([, context]) => context?.level !== 'warning')
    this.complain(exceptions.map(([exception]) => String(exception)))
    if (this.isUpToDate) this.complain(await faultsShownOn(this.phone, this.control))
  }

  complain(faults: string[]) {
    if (faults.length) throw new Error(faults.join('\n'))
  }
}
