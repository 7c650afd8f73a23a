import type { UnknownAction } from '@reduxjs/toolkit'

import { setFavouriteArticleRequest } from '@/content/articles/requests'
import { requestEndedWithoutAnswer } from '@/core/requests/actions'
import { anotherUserSignedIn } from '@/core/signIn/actions'
import {
  inviteEnteredSignedOut,
  setCurrentInviteCode,
  setOnboardingCodeResponse,
  setProgramConsentRequired,
} from './actions'
import { programmesReducer } from './reducer'
import {
  getPendingProgramRequest,
  getUserProjectsArticlesRequest,
  newInviteCodeRequest,
} from './requests'
import { getMostRelevantPendingProgram } from './selectors'

const after = (...actions: UnknownAction[]) =>
  actions.reduce(programmesReducer, programmesReducer(undefined, { type: 'START' }))
const answer = (request: { succeeded: { type: string } }, data: unknown, payload?: object) => ({
  type: request.succeeded.type,
  payload,
  response: { data },
})
const valid = (programData: object) =>
  setOnboardingCodeResponse({ codeStatus: 'codeValid', programData })
const pending = (...list: unknown[]) => answer(getPendingProgramRequest, list)

const [one, two] = [{ programId: '1' }, { programId: '2' }]
const typedSignedOut = [setCurrentInviteCode('W'), inviteEnteredSignedOut()]
const newUser = { type: anotherUserSignedIn.type }

test.each([
  ['a code just checked goes first', [pending(one), valid(two)], two],
  ['a check without a programme gives way', [pending(one), valid({})], one],
  ['the last user’s is not shown', [pending(one), valid(two), newUser], undefined],
  ['even if the newcomer has typed since', [valid(two), ...typedSignedOut, newUser], undefined],
  [
    'the newcomer’s own check stays',
    [pending(one), ...typedSignedOut, valid(two), setProgramConsentRequired(true), newUser],
    two,
  ],
])('the invitation on offer: %s', (_, actions, offered) => {
  expect(getMostRelevantPendingProgram({ programmes: after(...actions) })).toEqual(offered)
})

test('a heart marks the article in every project', () => {
  const articles = [{ articleId: '7', favourite: false }]
  const feed = [{ articles }, { articles: structuredClone(articles) }]
  const { projectsArticles } = after(
    answer(getUserProjectsArticlesRequest, feed),
    answer(setFavouriteArticleRequest, {}, { articleId: '7', isFavourite: true }),
  )
  const marks = projectsArticles.map((entry) => entry.articles[0].favourite)
  expect(marks).toEqual([true, true])
})

const asked = newInviteCodeRequest({ email: 'ann@example.org', currentInviteCode: 'OLDCODE1' })
const sent = answer(newInviteCodeRequest, { ok: true })
const expiredAgain = setOnboardingCodeResponse({ codeStatus: 'codeExpired' })

test.each([
  ['ends without an answer', [asked, requestEndedWithoutAnswer(asked)]],
  ['was for an earlier showing', [asked, sent, expiredAgain]],
  ['is answered only in the next showing', [asked, expiredAgain, sent]],
])('a new code can be asked for when the last request %s', (_, actions) => {
  expect(after(...actions).newCode).toBe('unsent')
})
