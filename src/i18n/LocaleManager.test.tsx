import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { Provider } from 'react-redux'

import { getLanguageTags } from '@/platform/device'
import { setCurrentLocale, setShouldUseSystemLocale } from './actions'
import { I18n } from './I18n'
import { LocaleManager } from './LocaleManager'
import { localisationReducer } from './reducer'
import type { LocaleId } from './types'

jest.mock('@/platform/device', () => ({ getLanguageTags: jest.fn() }))

type Choice = { stored?: LocaleId; followsPhone?: boolean }

const speak = (...tags: string[]) => jest.mocked(getLanguageTags).mockReturnValue(tags)

function open({ stored, followsPhone = true }: Choice = {}, state = 'active') {
  const store = configureStore({ reducer: combineReducers({ localisation: localisationReducer }) })
  if (stored) store.dispatch(setCurrentLocale(stored))
  store.dispatch(setShouldUseSystemLocale(followsPhone))
  const draw = (appState: string) => (
    <Provider store={store}>
      <LocaleManager appState={appState}>
        <View testID="app" />
      </LocaleManager>
    </Provider>
  )
  const { rerender } = render(draw(state))
  return {
    kept: () => store.getState().localisation,
    enter: (next: string) => rerender(draw(next)),
  }
}

beforeEach(() => I18n.setLocale('en'))

test.each<[string, string[], Choice, LocaleId]>([
  ['an American phone at its first start', ['en-US', 'fr-FR'], {}, 'en-us'],
  ['a phone in a language that the app lacks', ['fr-FR', 'en-US'], {}, 'en'],
  ['a phone that names no language', [], {}, 'en'],
  ['a phone whose language has changed since', ['en-GB'], { stored: 'en-us' }, 'en'],
  ['a user with a choice', ['en-GB'], { stored: 'en-us', followsPhone: false }, 'en-us'],
  ['a user whose choice was lost', ['en-US'], { followsPhone: false }, 'en-us'],
])('speaks to %s', (_, tags, choice, spoken) => {
  speak(...tags)
  const { kept } = open(choice)
  expect(I18n.getLocale()).toBe(spoken)
  expect(kept().currentLocale).toBe(spoken)
})

test('follows the phone when the app comes back, not when it leaves', () => {
  speak('en-GB')
  const { kept, enter } = open()
  speak('en-US')
  enter('background')
  expect(I18n.getLocale()).toBe('en')
  enter('active')
  expect(I18n.getLocale()).toBe('en-us')
  expect(kept().systemLocales).toEqual(['en-US'])
})

test('an app that starts in the background is drawn all the same', () => {
  speak('en-US')
  const { enter } = open({}, 'background')
  screen.getByTestId('app')
  enter('active')
  expect(I18n.getLocale()).toBe('en-us')
})
