import { defineRequest } from '../requests/defineRequest'
import { clearToastNotification, createInfoAction } from './actions'
import { errorReducer } from './reducer'

const messages = (name: string) => `app.general.errors.${name}`
const SESSION_EXPIRED = messages('GENERAL_SESSION_EXPIRATION_MESSAGE')
const TOO_MANY_LOGINS = 'Too many failed login attempts'

defineRequest('SAVE_PLAN_REQUEST', () => ({ url: '' }), {
  failureTexts: { 404: 'app.articles.single.errors.notFound', 400: 'shownByScreen' },
})

for (const name of ['LOG_DOSE', 'SKIP_DOSE'] as const) {
  defineRequest(`${name}_REQUEST`, ({ dose }: { dose: number }) => ({ url: `doses/${dose}` }))
}

type Failure = Parameters<typeof errorReducer>[1]

const messageAfter = (...actions: Failure[]) =>
  actions.reduce(errorReducer, errorReducer(undefined, { type: 'START' })).message

const failure = (type: string, status?: number | string, message?: string, payload?: object) => ({
  type: `${type}_FAILED`,
  status,
  message,
  payload,
})

test.each([
  [
    failure('GET_LOGS', 'WATCH_REQUEST', messages('SYSTEM_NETWORK_ERROR_MESSAGE')),
    messages('GENERAL_NETWORK_ERROR_MESSAGE'),
  ],
  [failure('SIGNIN', 401), SESSION_EXPIRED],
  [failure('SIGNIN', 403, TOO_MANY_LOGINS), 'app.login.signIn.errors.tooManyAttempts'],
  [failure('SIGNIN', 429, 'Slow down'), messages('GENERAL_TOO_MANY_ATTEMPTS_MESSAGE')],
  [failure('SAVE_PLAN', 404, 'No plan'), 'app.articles.single.errors.notFound'],
  [failure('SAVE_PLAN', 500, 'No plans today'), 'No plans today'],
  [
    failure('GET_USER_ACCESS_TOKEN', 401, 'Signature', { manualBiometryCheck: true }),
    messages('GENERAL_BIOMETRIC_UNLOCK_FAILED_MESSAGE'),
  ],
  [failure('GET_LOGS'), messages('GENERAL_ERROR_MESSAGE')],
  [failure('VERIFY_CODE', 400, 'Wrong code'), 'Wrong code'],
])('the user is told of %j', (action, message) => {
  expect(messageAfter(action)).toBe(message)
})

test.each([
  failure('GET_LOGS', 503, 'Down'),
  failure('GET_LOGS', 401, 'Not enough segments'),
  failure('SAVE_PLAN', 400, 'Wrong code'),
])('no toast tells of %j', (action) => {
  expect(messageAfter(action)).toBeUndefined()
})

test.each([
  ['a retry of it', 'LOG_DOSE', { dose: 1, time: '08:10' }, undefined],
  ['another one of its kind', 'LOG_DOSE', { dose: 2 }, 'No'],
  ['another kind', 'SKIP_DOSE', { dose: 1 }, 'No'],
])('what is said of a failure, when %s succeeds: %s %j leaves %s', (_, name, payload, left) => {
  const failed = failure('LOG_DOSE', 500, 'No', { dose: 1, time: '08:00' })
  expect(messageAfter(failed, { type: `${name}_SUCCESS`, payload })).toBe(left)
  const told = createInfoAction('app.general.longWait')
  expect(messageAfter(failed, told, { type: `${name}_SUCCESS`, payload })).toBe(told.message)
})

test('the end of a session is not hidden by the failures that follow from it', () => {
  const expired = failure('GET_USER_ACCESS_TOKEN', 401)
  const later = failure('GET_LOGS', 500, 'No logs today')
  expect(messageAfter(expired, later)).toBe(SESSION_EXPIRED)
  expect(messageAfter(expired, createInfoAction('app.general.longWait'))).toBe(
    'app.general.longWait',
  )
  expect(messageAfter(expired, clearToastNotification(), later)).toBe('No logs today')
})
