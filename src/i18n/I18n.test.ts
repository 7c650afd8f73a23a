import { I18n } from './I18n'
import { processLocaleCode } from './locales'
import type { LocaleId, TextOptions, TranslationKey } from './types'

afterEach(() => I18n.setLocale('en'))

const steps = 'app.logs.activitiesLogsList.steps'
const logged = 'app.dashboard.completeDailyLog.symptom.logged'
const version = 'app.forceUpdate.appVersion'

test.each<[LocaleId, TranslationKey, TextOptions | undefined, string]>([
  ['en', 'app.feedback.text', undefined, 'Type your feedback here...'],
  ['en-us', 'app.feedback.text', undefined, 'Write feedback'],
  ['en-us', 'app.general.today', undefined, 'Today'],
  ['en', steps, { count: 0 }, 'No steps recorded'],
  ['en', steps, { count: 1 }, '1 step'],
  ['en', steps, { count: 2 }, '2 steps'],
  ['en', logged, { count: 0 }, '0 symptoms logged'],
  ['en-us', 'app.logs.log.categories.symptoms.dataShort', { count: 3 }, 'symptoms'],
  ['en', 'app.general.other', { count: 1 }, 'Other'],
  ['en', version, undefined, 'App version [missing "version" value]'],
  ['en', version, { version: null }, 'App version [missing "version" value]'],
  ['en', version, { version: 0 }, 'App version 0'],
  ['en', version, { version: '{{version}} $&' }, 'App version {{version}} $&'],
])('in %s, %s with %o reads %s', (locale, key, options, text) => {
  I18n.setLocale(locale)
  expect(I18n.t(key, options)).toBe(text)
})

test.each(['app', 'app.general', 'app.general.today.length', 'constructor', 'toString', 'Zofran'])(
  'the text "%s" is no key, and stays as it is',
  (text) => {
    expect(I18n.isKey(text)).toBe(false)
    expect(I18n.t(text as TranslationKey)).toBe(text)
  },
)

test.each([
  ['en-US', 'en-us'],
  ['en-GB', 'en'],
  ['de-DE', 'en'],
  ['', 'en'],
])('a phone set to "%s" reads %s', (tag, locale) => {
  expect(processLocaleCode(tag)).toBe(locale)
})
