import { inviteCodes } from '@backend/programmes/programmeRoutes'
import { ann, NewcomerPages } from '@e2e/accounts/pages/NewcomerPages'
import { Programmes } from '@e2e/programmes/pages/Programmes'
import { readMessage } from '@e2e/support/journey'
import { tour } from './support/tour'

const newcomer = { isSignedOut: true, isNewcomer: true }

tour(
  'from the greeting to a new account',
  async ({ page, control, look, reach }) => {
    const pages = new NewcomerPages(page)
    const heading = (name: string) => page.getByRole('heading', { name })
    await look('greeting', pages.button('Create account'))
    await pages.button('Create account').click()
    await look('introduction', heading('Track'))
    await pages.button('Next').click()
    await look('introduction 2', pages.button('Previous'))
    await pages.button('Skip').click()

    await look('ways to sign up', heading('Select how to sign up'))
    await pages.button(/Don't have a code/).click()
    await look('role', heading('Select your role'))
    await pages.button(/^Patient/).click()
    await page.getByRole('radio', { name: 'UK/Ireland' }).click()
    await look('country', heading('Select your country'))
    await pages.button('Next').click()

    await look('account', heading('Create an account'))
    await pages.field('Password').fill('short')
    await look('account with a weak password', page.getByText('Password must contain'))
    await pages.field('Password').clear()
    await pages.field('Password').blur()
    await reach('privacy policy to accept', pages.button('Accept'), () =>
      page.getByRole('checkbox', { name: /Privacy policy/ }).click(),
    )
    await page.keyboard.press('Escape')
    await readMessage(page)
    await reach('mobile number', pages.field('Mobile number'), () => pages.createAccount())
    await pages.button(/, \+44$/).click()
    await look('dial codes', page.getByText(/Afghanistan/))
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
    await page.getByRole('link', { name: 'Need help?' }).click()
    await look('need help', pages.button('Send code to my email'))
    await reach('code by e-mail', page.getByText(ann.email), () =>
      pages.button('Send code to my email').click(),
    )

    await reach('role that was not saved', pages.button(/^Patient/), async () => {
      await control.fail({ path: '/current', method: 'PATCH', status: 500 })
      await pages.confirmCode(control)
      await heading('Complete your profile').waitFor()
      await control.heal()
    })
    await reach('diagnosis', page.getByText('Add your cancer type(s)'), () =>
      pages.button(/^Patient/).click(),
    )
    await pages.button(/Type of cancer/).click()
    await look('cancer types', page.getByRole('checkbox', { name: 'Lung' }))
    await page.getByRole('checkbox', { name: 'Lung' }).click()
    await pages.button('Select').click()
    await pages.button(/Date of birth/).click()
    await look('date of birth', pages.button('Done'))
  },
  newcomer,
)

const refusedCodes = [
  { name: 'incorrect code', code: 'WRONG123', leave: 'Try again' },
  { name: 'expired invite', code: inviteCodes.expiredInvite, leave: /^return$/i },
]

tour(
  'from an invitation to its consent',
  async ({ page, control, look, reach }) => {
    const pages = new NewcomerPages(page)
    const programmes = new Programmes(page)
    const entering = (code: string) => () =>
      readMessage(page).then(() => programmes.enterCode(code))
    await pages.skipPages()
    await pages.button(/Received an invite code/).click()
    await look('invite code', pages.field('Invite Code'))

    for (const { name, code, leave } of refusedCodes) {
      await reach(name, pages.button(leave), entering(code))
      await pages.button(leave).click()
    }
    await reach('expired code', pages.button('Request new code'), entering(inviteCodes.expired))
    await pages.button('Request new code').click()
    await look('address for a new code', pages.field('Email'))
    await pages.field('Email').fill(ann.email)
    await reach('new code sent', pages.button('Return'), () =>
      pages.button('Request new code').click(),
    )
    await pages.button('Return').click()

    await reach('invited', page.getByText('Living well'), entering(inviteCodes.valid))
    await reach('consent', programmes.confirmation(), async () => {
      await pages.button('Next').click()
      await pages.createAccount()
      await pages.confirmPhone(control)
    })
    await pages.button('Decline participation').click()
    await look('declining', page.getByTestId(/DeclineButton/))
  },
  newcomer,
)
