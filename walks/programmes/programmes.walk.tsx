import { screen } from '@testing-library/react-native'

import type { UserProject } from '@/accounts/user/types'
import { globalNavigationRef } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { setSelectedLogDate } from '@/tracking/log/actions'
import { getLogSymptomData } from '@/tracking/log/draftSelectors'
import { getSelectedLogDate } from '@/tracking/log/selectors'
import { patients } from '@backend/accounts/patients'
import { inviteCodes } from '@backend/programmes/programmeRoutes'
import { programmes } from '@backend/programmes/programmes'
import { invitedTo } from '@e2e/programmes/invitations'
import type { Control } from '@e2e/support/Control'
import { arriveAt, goTo, press, pressTestId, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const { steadySteps, livingWell, wellbeing } = programmes

const screensInStacks = () =>
  JSON.stringify(globalNavigationRef.getRootState(), ['routes', 'state', 'name'])

async function participate() {
  await press(/I confirm/, 'checkbox')
  await press('Participate')
}

const memberOf = (project: Partial<UserProject>) => async (control: Control) => {
  const { record } = await control.account(patients.empty.email)
  const projects = [{ projectId: '5', name: 'Early days', consentGiven: true, ...project }]
  await control.changeAccount(record.email, { record: { ...record, projects } })
}

async function joinAndDecline() {
  await press('Next')
  await participate()
  await arriveAt(Route.Programme)
  await see('Program Materials')
  await wait()
  expect(screensInStacks()).not.toContain(Route.SettingsProgramConsent)
  await see(/Living well/)
  await press('Next')
  await press('Decline participation')
  await pressTestId(/DeclineButton/)
  await arriveAt(StackNavigatorRoute.Dashboard)
  await wait()
  expect(screensInStacks()).not.toContain(Route.SettingsProgramConsent)
}

const invited = invitedTo(steadySteps, livingWell)

walk(
  'an invitation is joined, the next one declined, and no consent screen stays behind',
  joinAndDecline,
  { signedInAs: 'empty', prepare: invited },
)

walk(
  'a carer, who has no diagnosis, joins and declines without being asked for one',
  joinAndDecline,
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const { record } = await control.account(patients.empty.email)
      const carer = {
        userRole: 'CARER' as const,
        signupCancerTypes: [],
        cancerTypes: [],
        gender: '',
      }
      await control.changeAccount(record.email, { record: { ...record, ...carer } })
      await invited(control)
    },
  },
)

walk(
  'a patient who came with a code consents to its programme, whatever was typed later',
  async ({ control, getState }) => {
    await arriveAt(Route.OnboardingProgramConsent)
    await participate()
    await arriveAt(Route.Programme)
    const { record } = await control.account(patients.empty.email)
    expect(record.projects).toMatchObject([{ name: steadySteps.name, consentGiven: true }])
    expect(getState().programmes.programConsentRequired).toBe(false)
    await press('Back')
    await arriveAt(Route.SettingsRoot)
  },
  {
    signedInAs: 'empty',
    stored: {
      programmes: {
        currentInviteCode: 'ANOTHER1',
        programConsentRequired: true,
        onboardingCodeResponse: { codeStatus: 'codeValid', programData: steadySteps },
      },
    },
  },
)

walk(
  'a consent screen with nothing to consent to can be left, and the settings take a code',
  async () => {
    await arriveAt(StackNavigatorRoute.Dashboard)
    await goTo(Route.SettingsProgramConsent)
    await press('Back')
    await arriveAt(StackNavigatorRoute.Dashboard)
    await goTo(Route.SettingsRoot)
    await press('Enter invite code')
    await type('Invite Code', steadySteps.code)
    await press('Continue')
    await see(/invited to join the\s+Steady Steps/)
  },
  { signedInAs: 'empty' },
)

walk(
  'an invitation that has run out says so',
  async () => {
    await goTo(Route.SettingsInviteCode)
    await type('Invite Code', inviteCodes.expiredInvite)
    await press('Continue')
    await see('Expired invite')
  },
  { signedInAs: 'empty' },
)

walk(
  'a member reads the programme’s pages, and grades a requested symptom for today',
  async ({ dispatch, getState }) => {
    await pressTestId(`project_${wellbeing.programId}`)
    await see(/is from 09 Mar'26/)
    await see('Program Materials')
    await press('View consent message')
    await see(/how people feel between their treatments/)
    await press('Back')

    await dispatch(setSelectedLogDate({ selectedDate: '2026-05-03' }))
    await press(/2 symptoms requested/)
    await press('Nausea')
    await arriveAt(Route.SymptomSeverity)
    expect(getSelectedLogDate(getState())).toBe('2026-06-17')
    expect(getLogSymptomData(getState()).identifier).toBe('NAUSEA')
    await press('Back')
    await arriveAt(Route.LogSymptoms)

    await pressTestId('ArticlesTab')
    await press(wellbeing.name)
    await arriveAt(Route.ProgrammeArticles)
    await see('Program articles')
  },
  { signedInAs: 'demo' },
)

describe.each([
  ['is completed', { status: 'Project completed' }, /You have completed your participation/, false],
  ['was left', { status: 'Consent withdrawn' }, /withdrawn your consent .* Early days/, false],
  ['has no date of consent', { status: 'Invite sent' }, /To withdraw consent/, true],
])('a project that %s', (_, project, text, offersConsent) => {
  walk(
    'says so, and names no period',
    async () => {
      await pressTestId('project_5')
      await see(text)
      await see('Not medical advice')
      expect(screen.queryByText(/Your participation period/)).toBeNull()
      expect(!!screen.queryByText('View consent message')).toBe(offersConsent)
    },
    { signedInAs: 'empty', prepare: memberOf({ ...project, disclaimer: 'Not medical advice' }) },
  )
})
