import { screen } from '@testing-library/react-native'

import type { NewReleaseMessage } from '@/chatbot/newReleases/types'
import { Route } from '@/core/navigation/routes'
import { logUserOut } from '@/core/signIn/actions'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'
import { goTo, press, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const news: NewReleaseMessage[] = [
  { id: 1, content: 'Sleep has a chart now.' },
  { id: 2, content: 'There is more.', buttonText: 'Go on' },
  { id: 3, content: 'Reports go by e-mail.', buttonText: 'app.chats.fatigueFlow.ok' },
]

const withNews = {
  signedInAs: 'empty',
  prepare: (control: Control) => control.send('POST', `messages/${patients.empty.email}`, news),
} as const

async function openNews() {
  await wait()
  await goTo(Route.ChatBot)
  await see('Sleep has a chart now.')
}

/** The ids that were marked as read since this was last asked. */
async function newMarks(control: Control) {
  await wait()
  const requests = await control.requests()
  await control.forgetRequests()
  return requests.flatMap((request) => /messages\/(\d+)\/read/.exec(request)?.[1] ?? []).sort()
}

walk(
  'news counts as read only once it is passed, and a passed button does nothing',
  async ({ control }) => {
    await openNews()
    expect(screen.queryByText('Reports go by e-mail.')).toBeNull()
    expect(await newMarks(control)).toEqual([])

    await press('Go on')
    await see('Reports go by e-mail.')
    expect(await newMarks(control)).toEqual(['1', '2'])
    await press('Go on')
    expect(await newMarks(control)).toEqual([])

    await press('Ok, thank you')
    expect(await newMarks(control)).toEqual(['1', '2', '3'])
    expect(screen.getByRole('button', { name: 'Ok, thank you' })).toBeDisabled()
  },
  withNews,
)

walk(
  'news that is left early stays unread from there on',
  async ({ control }) => {
    await openNews()
    await press('Close')
    expect(await newMarks(control)).toEqual(['1', '2'])
  },
  withNews,
)

walk(
  'a sign-out in the middle of the news marks nothing',
  async ({ control, dispatch }) => {
    await openNews()
    await dispatch(logUserOut())
    expect(await newMarks(control)).toEqual([])
  },
  withNews,
)
