import type { ActionReducerMapBuilder } from '@reduxjs/toolkit'

import { isEndOf, isOvertaken } from '@/core/requests/runs'
import type { RequestAction } from '@/core/requests/types'
import {
  getUserDetailsRequest,
  getUserProjectsRequest,
  patchUserDataRequest,
  setUserTemperatureUnitRequest,
  setUserWeightUnitRequest,
} from './requests'
import type { CurrentUserRecord, UserState } from './types'

type Matchers = Pick<ActionReducerMapBuilder<UserState>, 'addMatcher'>
type Answer = RequestAction & { response: { data: CurrentUserRecord } }

/** All whose answer is the account's record. */
const accountRequests = [getUserDetailsRequest, getUserProjectsRequest, patchUserDataRequest]

function takeUnits(
  state: UserState,
  askedAt: number,
  { temperatureUnit, weightUnit }: CurrentUserRecord,
) {
  state.temperatureUnit = temperatureUnit ?? ''
  state.weightUnit = weightUnit ?? ''
  state.areUnitsUncertain = false
  state.unitNews.knownAt = askedAt
}

/** The units in which the account stores readings. */
export function addUnitMatchers(builder: Matchers) {
  for (const { type, succeeded } of accountRequests) {
    builder
      .addMatcher(
        (action) => action.type === type,
        ({ unitNews }) => {
          unitNews.count += 1
          unitNews.askedAt[type] = unitNews.count
        },
      )
      .addMatcher(
        (action): action is Answer => action.type === succeeded.type,
        (state, answer) => {
          const { askedAt, count, knownAt } = state.unitNews
          const asked = askedAt[type] ?? count
          if (isOvertaken(answer) || asked < knownAt) return
          takeUnits(state, asked, answer.response.data)
        },
      )
  }
  builder.addMatcher(
    isEndOf([setUserTemperatureUnitRequest, setUserWeightUnitRequest]),
    (state, end) => {
      // Whoever asked before this end may have been told of the time before the change.
      state.unitNews.count += 1
      state.unitNews.knownAt = state.unitNews.count
      if (setUserTemperatureUnitRequest.succeeded.match(end)) state.temperatureUnit = end.payload.id
      else if (setUserWeightUnitRequest.succeeded.match(end)) state.weightUnit = end.payload.id
      else state.areUnitsUncertain = true
    },
  )
}
