import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { setCurrentLocale } from '@/i18n/actions'
import { I18n } from '@/i18n/I18n'
import { localisationReducer } from '@/i18n/reducer'
import type { TranslationKey } from '@/i18n/types'
import { crashReporting } from '@/platform/crashReporting'
import { appColors } from '../theme/colors'
import { RoundSansFont } from '../theme/fonts'
import type { LocalisedTextProps } from './LocalisedText'
import { LocalisedText } from './LocalisedText'

function draw(...texts: LocalisedTextProps[]) {
  const store = configureStore({ reducer: { localisation: localisationReducer } })
  render(
    <Provider store={store}>
      {texts.map((text, index) => (
        <LocalisedText key={index} testID={`text${index}`} {...text} />
      ))}
    </Provider>,
  )
  return store
}

const asItStands = { normalizer: (text: string) => text }
const note = 'Took <b>2</b> pills {{date}} app.general.today'

test.each<[string, LocalisedTextProps, string]>([
  ['a text of the user', { verbatim: note }, note],
  ['a text of the user that is a key', { verbatim: 'app.general.today' }, 'app.general.today'],
  ['a number', { verbatim: 0 }, '0'],
  ['nothing', { verbatim: null }, ''],
  ['a text in capitals', { translationKey: 'app.general.today', upperCase: true }, 'TODAY'],
  [
    'a note within a markup text',
    { translationKey: 'app.mycare.logAppointment.keptNote_html', options: { note } },
    `We kept your note:\n${note}`,
  ],
  [
    'a markup text, never in capitals',
    {
      translationKey: 'app.dashboard.todaysSchedule.questionnaires.event.overdue_html',
      options: { count: 3 },
      upperCase: true,
    },
    'Overdue by 3 days',
  ],
])('shows %s', (_, text, shown) => {
  draw(text)
  expect(screen.getByTestId('text0')).toHaveTextContent(shown, asItStands)
})

test('tags give their spans their look, those of the caller included', () => {
  draw(
    { translationKey: 'app.dashboard.todaysSchedule.questionnaires.event.dueToday_html' },
    {
      translationKey: 'app.reports.worstSymptoms.grade_html',
      options: { grade: 4 },
      externalBindingStyles: [{ color: appColors.primary_plum }],
    },
  )
  const due = screen.getByText('Final day to complete')
  expect(due).toHaveStyle({ fontFamily: RoundSansFont.semiBold })
  expect(due.parent?.parent).toHaveStyle({ color: appColors.accent_redAlert })
  expect(screen.getByText('Grade 4')).toHaveStyle({ color: appColors.primary_plum })
})

test('a shown text follows a change of the language', () => {
  const store = draw({ translationKey: 'app.dashboard.projectsFeed.title' })
  screen.getByText('Your project materials')
  act(() => {
    I18n.setLocale('en-us')
    store.dispatch(setCurrentLocale('en-us'))
  })
  screen.getByText('Your program materials')
  I18n.setLocale('en')
})

test('a text that fails is reported and replaced by an apology, and its neighbours stay', () => {
  const report = jest.spyOn(crashReporting, 'captureException').mockReturnValue()
  jest.spyOn(console, 'error').mockReturnValue()
  draw(
    { translationKey: { no: 'key' } as unknown as TranslationKey },
    { translationKey: 'app.general.save' },
  )
  screen.getByText(/^Sorry, there was an error/)
  screen.getByText('Save')
  expect(report).toHaveBeenCalledTimes(1)
})
