import { format } from 'node:util'
import type { ReactTestRendererJSON } from 'react-test-renderer'

import { crashReporting } from '@/platform/crashReporting'

const HARMLESS = [
  // The home screen has the name of its stack, and `globalNavigate` tells the two apart.
  /same name nested inside one another[^]*DashboardStackNavigator > DashboardStackNavigator/,
  // A list in a sheet looks for its native view, of which Jest has none.
  /Couldn't find the scrollable node handle id/,
]

const strayTexts = ({ type, children }: ReactTestRendererJSON): string[] =>
  type === 'Text'
    ? []
    : (children ?? []).flatMap((child) =>
        typeof child === 'string' ? [`"${child}" stands in <${type}>`] : strayTexts(child),
      )

/** Collects what the app does wrong while a person would notice nothing. */
export function watchForMistakes() {
  const mistakes = new Set<string>()
  const reported: unknown[] = []
  const hear = (...parts: unknown[]) => {
    const text = format(...parts)
    if (!HARMLESS.some((pattern) => pattern.test(text))) mistakes.add(text)
  }
  const spies = [
    jest.spyOn(console, 'error').mockImplementation(hear),
    jest.spyOn(console, 'warn').mockImplementation(hear),
    jest.spyOn(crashReporting, 'captureException').mockImplementation((error) => {
      reported.push(error)
      hear('The app reported', error)
    }),
  ]
  return {
    mistakes,
    reported,
    /** A browser shows a string outside a text component; a phone does not. */
    inspect(drawn: ReactTestRendererJSON | ReactTestRendererJSON[] | null) {
      for (const text of [drawn ?? []].flat().flatMap(strayTexts)) mistakes.add(text)
    },
    stop: () => spies.forEach((spy) => spy.mockRestore()),
  }
}
