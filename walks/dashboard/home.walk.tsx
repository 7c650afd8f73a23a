/*
 * Follows a patient through Home and the screens opened from it, checking texts, outgoing requests
 * and calls to the platform. Several walks set up the account, the clock or a failing backend
 * before the app is used, then change one of these midway and look at what Home shows next.
 * Request counts come from the log that the backend control keeps, so a walk that compares them
 * has to clear that log between its stages. Calls to mail, sharing and crash reporting are caught
 * by Jest spies.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Linking, Platform, Share } from 'react-native'

import { getContent } from '@/content/pages/actions'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { breathingCards } from '@/dashboard/breathing/breathingCards'
import { buildSettings } from '@/platform/buildSettings'
import { crashReporting } from '@/platform/crashReporting'
import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressTestId,
  see,
  wait,
} from '@walks/support/person'
import { walk } from '@walks/support/walk'

/**
 * Matches by substring, so longer paths that contain the given one count too. The number covers
 * what was requested since the log was last cleared.
 */
const count = async (control: Control, path: string) =>
  (await control.requests()).filter((request) => request.includes(path)).length

walk(
  'Home opens its cards, writes about the data and shows the instructions',
  async () => {
    await see('Good Morning, Maya!')
    await pressTestId('scheduledMedications')
    await see('Omeprazole 20mg')
    await pressTestId('scheduledAppointment')
    await see('Bring the treatment diary.')

    // The rejection applies to one call. The walk goes on afterwards to show that Home still works
    // when no mail app opens.
    const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No mail app'))
    await press(/how your data is used/, 'link')
    expect(openURL).toHaveBeenCalledWith(`mailto:${buildSettings.DATA_PROTECTION_MAILBOX}`)

    await press(/^Learn about the app, its benefits/)
    await see('What the app is for')
  },
  { signedInAs: 'demo' },
)

// Both cases run at 15:00 on 17 June 2026. A birth date of 17 June matches that day and month and
// gives the birthday greeting, while 14 May leaves the one for the afternoon.
describe.each([
  ['1971-05-14', 'Good Afternoon, Tom!'],
  ['1971-06-17', 'Happy birthday, Tom!'],
] as const)('a newcomer born on %s', (dob, greeting) => {
  walk(
    'is greeted, and asked for the rest of the profile and about the weekly e-mails',
    async () => {
      await see(greeting)
      await see('Get your weekly stats')
      await press(/Add more details/)
      await arriveAt(Route.SettingsPersonalDetailsSecurity)
    },
    {
      signedInAs: 'empty',
      startsAt: '2026-06-17T15:00-04:00',
      async prepare(control) {
        const { record } = await control.account(patients.empty.email)
        // Spread after the stored record, these three fields win and the others keep their values.
        // The account is then one day old, with the weekly e-mails not agreed to.
        const newcomer = { dob, dateCreated: '2026-06-16T12:00:00Z', weeklyEmailConsent: false }
        await control.changeAccount(record.email, { record: { ...record, ...newcomer } })
      },
    },
  )
})

walk(
  'a page of the editors may hold a picture and a table',
  async ({ control }) => {
    const body = '![A cup](https://example.org/cup.png)\n\n| Drink | Cups |\n| - | - |\n| Tea | 3 |'
    // With status 200 nothing fails here: the call serves to put a page of the walk's own in place
    // of the real one. It has to come before the press that opens the page.
    await control.fail({
      path: 'instructions-for-use',
      status: 200,
      body: { contentId: '1', body },
    })
    await press(/^Learn about the app, its benefits/)
    await screen.findByRole('img', { name: 'A cup' })
    await see('Tea')
  },
  { signedInAs: 'empty' },
)

walk(
  'a return to the app refreshes Home only while it is shown, each list once',
  async ({ control }) => {
    // Counts and then clears, so a result covers just the time since the previous call. Clearing
    // first would make both counts zero.
    const asked = async () => {
      await wait()
      const counts = [await count(control, 'logs/favourite'), await count(control, 'current/logs')]
      await control.forgetRequests()
      return counts
    }
    // Throws away the requests made while the app started, which would otherwise be added to those
    // of the first return.
    await asked()
    await leaveAndReturn()
    expect(await asked()).toEqual([1, 1])

    // Three minutes on from 23:58 the date has changed as well. The expected counts stay at one,
    // so a new day on top of a return must not fetch a list twice.
    jest.setSystemTime(new Date('2026-06-18T00:01'))
    await leaveAndReturn()
    expect(await asked()).toEqual([1, 1])

    await goTo(Route.ContactUs)
    await leaveAndReturn()
    expect(await asked()).toEqual([0, 0])
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:58-04:00' },
)

const doseTakenBeforeMidnight = {
  signedInAs: 'empty',
  startsAt: '2026-06-17T23:58-04:00',
  async prepare(control: Control) {
    const plan = carePlan(control)
    await plan.addMedication({ name: 'Letrozole' })
    // The dose of the 17th is logged and that of the 18th is not, so "taken" turning into
    // "scheduled" shows which day Home is counting.
    await plan.logDose((await plan.doses('2026-06-17'))[0])
  },
} as const

walk(
  'who comes back to Home after midnight, without leaving the app, sees the doses of the new day',
  async () => {
    await see('1 medication taken today')
    await goTo(Route.ContactUs)
    // Home is out of sight when the date changes, so it has to notice the new day on being shown
    // again.
    jest.setSystemTime(new Date('2026-06-18T00:01'))
    await pressTestId('HomeTab')
    await see('1 medication scheduled today')
  },
  doseTakenBeforeMidnight,
)

walk(
  'a Home that stays in front across midnight turns to the doses of the new day',
  async () => {
    await see('1 medication taken today')
    jest.setSystemTime(new Date('2026-06-18T00:01'))
    // Setting the clock runs no timers. These ten seconds let them run, since nothing is pressed
    // here that could prompt Home.
    await wait(10_000)
    await see('1 medication scheduled today')
  },
  doseTakenBeforeMidnight,
)

walk(
  'a Home whose account could not be fetched can be tried again, and fetches its schedule meanwhile',
  async ({ control }) => {
    await arriveAt(StackNavigatorRoute.Dashboard)
    await wait()
    expect(screen.queryByTestId('homeScreen')).toBeNull()
    // Counts requests sent, not answers received: the schedule must be asked for even while the
    // account is missing.
    expect(await count(control, 'current/schedule')).toBeGreaterThan(0)

    await control.heal()
    await press('Retry')
    await see('Good Morning, Tom!')
  },
  {
    signedInAs: 'empty',
    prepare: (control) => control.fail({ path: 'v1/current', status: 500 }),
  },
)

walk(
  'the instructions are still there after a linked page has been read above them',
  async ({ dispatch }) => {
    await press(/^Learn about the app, its benefits/)
    await see('What the app is for')
    await dispatch(getContent({ contentLink: 'eula' }))
    await goTo(Route.Content)
    await wait()
    // getByTestId throws if the view is gone, so the instructions must stay mounted under the
    // linked page while their text is absent from it. Going back has to bring the text in again.
    expect(screen.getByTestId('learnAboutTheAppContentView')).not.toHaveTextContent(
      /What the app is for/,
    )

    await act(async () => globalGoBack())
    await wait()
    await see('What the app is for')
  },
  { signedInAs: 'empty' },
)

walk(
  'each breathing exercise is drawn, and the short one ends by itself',
  async () => {
    // Taking the ids from the app's own list means that a card added there is walked too.
    for (const { id } of breathingCards) {
      await pressTestId(id)
      await see('Breathe in')
      await press('Close')
      await arriveAt(StackNavigatorRoute.Dashboard)
    }
    await pressTestId('anxietyBreathing')
    await wait(35_000)
    // Checked on both sides of the end: still breathing out after 35 seconds, closed one second
    // later without a press.
    expect(screen.getByText('Breathe out')).toBeOnTheScreen()
    await wait(1000)
    expect(screen.queryByTestId('breathing-modal')).toBeNull()
  },
  { signedInAs: 'empty' },
)

walk(
  'a share sheet that fails is reported on iOS only',
  async () => {
    const report = jest.spyOn(crashReporting, 'captureMessage').mockImplementation()
    jest.spyOn(Share, 'share').mockRejectedValueOnce({ code: 'BUSY' })
    // The menu is uncovered on the UI thread, which a walk does not run.
    fireEvent.press(await screen.findByTestId('shareButton', { includeHiddenElements: true }))
    await wait()
    // Comparing the whole list of calls also rules out a second report on iOS and a first one
    // elsewhere. The rejected value is a plain object, hence the JSON in the text.
    expect(report.mock.calls).toEqual(
      Platform.OS === 'ios'
        ? [['Couldn\'t share the app! Error: {"code":"BUSY"}', { level: 'warning' }]]
        : [],
    )
  },
  { signedInAs: 'empty' },
)

walk(
  'a build without an address to share, or a policy on the web, offers neither',
  async () => {
    await goTo(Route.SettingsPrivacyPolicy)
    await see('Privacy policy')
    expect(screen.queryByText(/also available on the website/)).toBeNull()
    // Finding this neighbour shows that the menu is rendered, so the missing share button is not
    // just a missing menu.
    expect(screen.getByTestId('faqButton', { includeHiddenElements: true })).toBeDefined()
    expect(screen.queryByTestId('shareButton', { includeHiddenElements: true })).toBeNull()
  },
  {
    signedInAs: 'empty',
    onlyOn: 'ios',
    prepare: async () => void jest.replaceProperty(buildSettings, 'SHARED_URL', undefined),
  },
)
