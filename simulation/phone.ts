import type { UnknownAction } from '@reduxjs/toolkit'
import { END } from 'redux-saga'

import { getUserDetailsRequest } from '@/accounts/user/requests'
import { createStore } from '@/app/createStore'
import { rootReducer } from '@/app/rootReducer'
import { storedSlices } from '@/app/storedSlices'
import { appBecameActive, appWentToBackground } from '@/core/activity/actions'
import { createPersistor } from '@/core/storedState/persistor'
import { formatCalendarDate } from '@/core/time/dates'
import { followPhonesPermission } from '@/notifications/permission/actions'
import { checkForNewDay } from '@/schedule/calendar/actions'
import { getAllMedicationsRequest } from '@/schedule/carePlan/requests'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { checkTimezone } from '@/schedule/timezone/actions'
import { getCurrentLogsRequest } from '@/tracking/log/requests'
import { settled } from '@test/settled'
import type { Line } from './line'

const MOMENT = 500

const newDay = () => [checkForNewDay(), reloadTodaySchedule(), getCurrentLogsRequest()]
/** What Home and the schedule ask for when the user turns to them. */
const lists = () => [...newDay(), getAllMedicationsRequest()]
/** What they ask for as the app comes to the front. */
const shownAgain = () => [followPhonesPermission(), checkTimezone(), ...lists()]

export type Press = UnknownAction | (() => unknown)

/** The process of the app on the patient's phone: all of it but the screens. */
export class Phone {
  readonly store = createStore()
  private readonly persistor = createPersistor(this.store, storedSlices)
  private readonly heard: UnknownAction[] = []
  private isInFront = true

  constructor(private readonly line: Line) {
    this.store.replaceReducer((state, action) => {
      this.heard.push(action)
      return rootReducer(state, action)
    })
  }

  dispatch = this.store.dispatch

  press = (press: Press) => (typeof press === 'function' ? press() : this.dispatch(press))

  get state() {
    return this.store.getState()
  }

  async open() {
    await this.persistor.restore()
    await this.does(appBecameActive({ isOpening: true }), getUserDetailsRequest(), ...shownAgain())
  }

  async leave() {
    await this.persistor.flush()
    this.isInFront = false
    await this.does(appWentToBackground())
  }

  async comeBack() {
    this.isInFront = true
    await this.does(appBecameActive({ isOpening: false }), ...shownAgain())
  }

  openLists = () => this.does(...lists())

  async end() {
    await this.leave()
    await this.crash()
  }

  /** Ends in the middle of whatever it does. */
  async crash() {
    this.dispatch(END)
    this.line.hangUp()
    const now = Date.now()
    // This sets the clock back, too.
    jest.clearAllTimers()
    jest.setSystemTime(now)
    await settled()
  }

  /** Does what the screens do; gives all that has followed once it is quiet again. */
  async does(...presses: Press[]) {
    const before = this.heard.length
    presses.forEach(this.press)
    await this.isQuiet()
    return this.heard.slice(before)
  }

  /** An app in front sees each new day. */
  async letPass(milliseconds: number) {
    const day = formatCalendarDate(Date.now())
    jest.setSystemTime(Date.now() + milliseconds)
    const isNewDay = formatCalendarDate(Date.now()) !== day
    await this.does(...(this.isInFront && isNewDay ? newDay() : []))
  }

  private async isQuiet() {
    let heard: number
    do {
      heard = this.heard.length
      await jest.advanceTimersByTimeAsync(MOMENT)
      await settled()
    } while (!this.line.isIdle || this.heard.length > heard)
  }
}
