import type { UnknownAction } from '@reduxjs/toolkit'

import { getUserDetailsRequest } from '@/accounts/user/requests'
import { createStore } from '@/app/createStore'
import { rootReducer } from '@/app/rootReducer'
import { storedSlices } from '@/app/storedSlices'
import { appBecameActive } from '@/core/activity/actions'
import { createPersistor } from '@/core/storedState/persistor'
import { checkForNewDay } from '@/schedule/calendar/actions'
import { getAllMedicationsRequest } from '@/schedule/carePlan/requests'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { settled } from '@test/settled'
import type { Line } from './line'

const MOMENT = 500

/** What Home, the schedule and the lists behind it fetch as they are shown. */
const refreshes = () => [checkForNewDay(), reloadTodaySchedule(), getAllMedicationsRequest()]

/** The process of the app on the patient's phone: all of it but the screens. */
export class Phone {
  private readonly store = createStore()
  private readonly persistor = createPersistor(this.store, storedSlices)
  private readonly heard: UnknownAction[] = []

  constructor(private readonly line: Line) {
    this.store.replaceReducer((state, action) => {
      this.heard.push(action)
      return rootReducer(state, action)
    })
  }

  dispatch = this.store.dispatch

  get state() {
    return this.store.getState()
  }

  async open() {
    await this.persistor.restore()
    await this.does(appBecameActive({ isOpening: true }), getUserDetailsRequest(), ...refreshes())
  }

  /** Dispatches actions as the screens do; gives all that has followed once it is quiet again. */
  async does(...actions: UnknownAction[]) {
    const before = this.heard.length
    actions.forEach(this.store.dispatch)
    await this.isQuiet()
    return this.heard.slice(before)
  }

  async letPass(milliseconds: number) {
    jest.setSystemTime(Date.now() + milliseconds)
    await this.isQuiet()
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
