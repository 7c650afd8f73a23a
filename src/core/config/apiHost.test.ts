import { buildSettings } from '@/platform/buildSettings'
import { forgetEverything, storedItems } from '@test/phoneServices'
import { getApiFeatureHost, getApiHost, getApiHostType, setApiHost } from './apiHost'
import { chooseApiHost, chooseFeatureHost, restoreApiHost } from './chosenApiHost'

const own = buildSettings.API_HOST

Object.assign(buildSettings, {
  API_HOST_PRODUCTION: 'https://api.example.org/',
  API_HOST_STAGING: 'https://staging.example.org/',
  API_HOST_DEVELOPMENT: 'https://staging.example.org/',
  API_HOST_FEATURE: 'https://{feature}.dev.example.org/',
})

beforeEach(() => {
  forgetEverything()
  setApiHost(null)
})

test('a type leads to its backend, and a backend to its first type', () => {
  setApiHost('DEVELOPMENT')
  expect(getApiHost()).toBe('https://staging.example.org/')
  expect(getApiHostType()).toBe('STAGING')

  setApiHost('LOCAL')
  expect(getApiHost()).toBe(own)
})

test.each([
  ['reminders', 'reminders', 'reminders'],
  ['reminders-2', 'reminders-2', null],
  ['evil.test/', 'eviltest', 'eviltest'],
])('the feature %s has the host of %s, which gives the name %s back', (feature, part, name) => {
  setApiHost('FEATURE', feature)
  expect(getApiHost()).toBe(`https://${part}.dev.example.org/`)
  expect(getApiHostType()).toBe('FEATURE')
  expect(getApiFeatureHost()).toBe(name)
})

test('a choice is found again at the next start', async () => {
  chooseFeatureHost('reminders')
  setApiHost(null)
  await restoreApiHost()
  expect(getApiHost()).toBe('https://reminders.dev.example.org/')

  chooseApiHost('PRODUCTION')
  setApiHost(null)
  await restoreApiHost()
  expect(getApiHost()).toBe('https://api.example.org/')
})

test('a start without a choice, or with one of another version, takes the own backend', async () => {
  await restoreApiHost()
  expect(getApiHost()).toBe(own)
  storedItems.set('SELECTED_API_HOST_TYPE', 'ELSEWHERE')
  await restoreApiHost()
  expect(getApiHost()).toBe(own)
})
