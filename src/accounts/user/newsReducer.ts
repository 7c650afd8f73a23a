import type { ActionReducerMapBuilder } from '@reduxjs/toolkit'

import { isEndOf, isOvertaken } from '@/core/requests/runs'
import { submitUserProfileRequest } from '../profile/requests'
import { isNewsOf } from './accountNews'
import {
  bringsAccount,
  getUserDetailsRequest,
  getUserProjectsRequest,
  patchUserDataRequest,
  setUserFlagsRequest,
  setUserTemperatureUnitRequest,
  setUserWeightUnitRequest,
} from './requests'
import type { AccountNews, UserState } from './types'

const unitRequests = [setUserTemperatureUnitRequest, setUserWeightUnitRequest]

function next(news: AccountNews) {
  news.count += 1
  return news.count
}

/** Takes over what another phone may have changed. No older answer undoes a newer one. */
export function addNewsMatchers(builder: Pick<ActionReducerMapBuilder<UserState>, 'addMatcher'>) {
  for (const { match, succeeded } of [getUserDetailsRequest, getUserProjectsRequest]) {
    builder.addMatcher(match, ({ news }) => {
      news.askedAt[succeeded.type] = next(news)
    })
  }
  builder
    .addMatcher(bringsAccount, (state, answer) => {
      const { news } = state
      if (isNewsOf('units', answer, news)) {
        state.temperatureUnit = answer.response.data.temperatureUnit ?? ''
        state.weightUnit = answer.response.data.weightUnit ?? ''
        state.areUnitsUncertain = false
      }
      if (isNewsOf('flags', answer, news)) state.flags = answer.response.data.flags ?? null
      if (isNewsOf('timezone', answer, news)) state.timezone = answer.response.data.timezone
      if (!isOvertaken(answer)) news.readAt = Math.max(news.readAt, news.askedAt[answer.type] ?? 0)
    })
    .addMatcher(isEndOf([submitUserProfileRequest]), ({ news }) => {
      news.changedAt.profile = next(news)
    })
    .addMatcher(isEndOf([setUserFlagsRequest]), ({ news }) => {
      news.changedAt.flags = next(news)
    })
    .addMatcher(patchUserDataRequest.match, ({ news }, { payload }) => {
      if (payload.timezone) news.changedAt.timezone = Infinity
    })
    .addMatcher(isEndOf([patchUserDataRequest]), ({ news }) => {
      if (news.changedAt.timezone === Infinity) news.changedAt.timezone = next(news)
    })
    .addMatcher(isEndOf(unitRequests), (state, end) => {
      state.news.changedAt.units = next(state.news)
      if (setUserTemperatureUnitRequest.succeeded.match(end))
        state.temperatureUnit = end.response.data.temperatureUnit ?? end.payload.id
      else if (setUserWeightUnitRequest.succeeded.match(end))
        state.weightUnit = end.response.data.weightUnit ?? end.payload.id
      else state.areUnitsUncertain = true
    })
}
