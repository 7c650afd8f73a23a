import { strict as assert } from 'node:assert'
import type { Locator, Page } from 'playwright-core'

import { inviteCodes } from '@backend/programmes/programmeRoutes'
import { journey, readMessage } from '@e2e/support/journey'
import { ann, NewcomerPages } from './pages/NewcomerPages'
import { SignInPage } from './pages/SignInPage'

const newcomer = { isNewcomer: true }
const PAGE_WIDTH = 355
// A button takes no second press within this time.
const HASTY_PRESS_TIME = 800

journey(
  'a new patient in the UK turns the pages, creates an account and comes to the diagnosis',
  async ({ page, control }) => {
    const pages = new NewcomerPages(page)
    await pages.button('Create account').click()
    await page.getByRole('heading', { name: 'Track' }).hover()
    await page.mouse.wheel(PAGE_WIDTH, 0)
    // The way back shows that the second page counts as open.
    await pages.button('Previous').waitFor()
    await pages.button('Next').click()
    await page.getByRole('heading', { name: 'Understand' }).hover()
    await pages.button('Next').dblclick()
    await pages.chooseRoleAndCountry(/^Patient/, 'UK/Ireland')
    await pages.createAccount()
    await pages.confirmPhone(control)

    await page.getByText('Add your cancer type(s)').waitFor()
    const { record } = await control.account(ann.keptEmail)
    assert.equal(record.userRole, 'PATIENT')
    assert.equal(record.territory?.code, 'UK_IRE')
    assert.equal(record.weightUnit, 'kilograms')
  },
  newcomer,
)

journey(
  'a carer in the US has the code sent by e-mail, and signs in again with small letters',
  async ({ page, control }) => {
    const pages = new NewcomerPages(page)
    await pages.skipPages()
    await pages.chooseRoleAndCountry(/^Carer/, 'USA')
    await pages.createAccount()
    await page.getByRole('link', { name: 'Need help?' }).click()
    await pages.button('Send code to my email').click()
    await page.getByText(`we sent to ${ann.email}`).waitFor()
    await pages.confirmCode(control)
    await page.getByTestId('HomeTab').waitFor()

    const { record } = await control.account(ann.keptEmail)
    assert.equal(record.userRole, 'CARER')
    assert.equal(record.temperatureUnit, 'fahrenheit')

    await pages.button('Menu').click()
    await pages.button('Sign out').click()
    await new SignInPage(page).submit(ann.keptEmail, ann.password)
    await pages.button('Send code').click()
    await pages.confirmCode(control)
    await page.getByTestId('HomeTab').waitFor()
  },
  { ...newcomer, locale: 'en-US' },
)

journey(
  'an invited patient gets past a wrong and an expired code, and is not asked for a country',
  async ({ page, control }) => {
    const pages = new NewcomerPages(page)
    await pages.skipPages()
    await pages.button(/Received an invite code/).click()

    const tryCode = async (code: string) => {
      // Keyboards put blanks around what they paste and suggest.
      await pages.type('Invite Code', ` ${code.toLowerCase()} `)
      await page.waitForTimeout(HASTY_PRESS_TIME)
      await pages.button('Continue').click()
    }
    await tryCode('WRONG123')
    await page.getByText('Incorrect code').waitFor()
    await pages.button('Try again').click()
    await tryCode(inviteCodes.expired)
    await pages.button('Request new code').click()
    await page.getByRole('dialog').getByLabel('Email').fill(ann.email)
    await pages.button('Request new code').click()
    await pages.button('Return').click()
    await tryCode(inviteCodes.valid)
    await page.getByText('Living well').waitFor()
    await pages.button('Next').click()

    // The invitation is left only on purpose: it lies open on the way back to it.
    await page.getByText('Create an account').waitFor()
    await page.keyboard.press('Escape')
    await pages.button(/Received an invite code/).click()
    await page.getByText('Living well').waitFor()
    await pages.button('Next').click()
    await pages.createAccount()
    await pages.confirmPhone(control)

    await page.getByText('Participation consent').waitFor()
    const { record } = await control.account(ann.keptEmail)
    assert.equal(record.territory?.code, 'US')
    assert.equal(record.userRole, 'PATIENT')
  },
  newcomer,
)

journey(
  'a new user hears of all that goes wrong, and keeps what was typed',
  async ({ page, context, control }) => {
    const pages = new NewcomerPages(page)
    const alert = (text: string) => page.getByRole('alert').getByText(text)
    await pages.skipPages()
    await pages.chooseRoleAndCountry(/^Healthcare/, 'UK/Ireland')

    await pages.fillAccount({ ...ann, email: 'Demo@example.org' })
    await pages.button('Create account').click()
    await alert('This user already has an account!').waitFor()
    assert.equal(await pages.field('First Name').inputValue(), ann.firstName)

    await pages.field('Email').fill(ann.email)
    await page.waitForTimeout(HASTY_PRESS_TIME)
    await context.setOffline(true)
    await pages.button('Create account').click()
    await alert('bad internet connection').waitFor()
    await context.setOffline(false)
    await page.waitForTimeout(HASTY_PRESS_TIME)
    await pages.button('Create account').click()

    await pages.field('Mobile number').fill('7400')
    await alert('Please enter a valid phone number').waitFor()
    await pages.field('Mobile number').fill(ann.phone)
    await control.fail({ path: 'send_otp', delay: 1500 })
    await control.forgetRequests()
    await pages.button('Send code').click()
    await page.waitForTimeout(HASTY_PRESS_TIME)
    // Unless a slow machine has seen the answer by now.
    await pages.button('Send code').evaluateAll(([busy]) => (busy as HTMLElement)?.click())
    await page.getByText('Enter the 4-digit code').waitFor()
    const sent = (await control.requests()).filter((request) => request.endsWith('send_otp'))
    assert.equal(sent.length, 1)

    await control.fail({ path: 'send_otp', status: 429 })
    await page.getByRole('link', { name: 'Resend Code' }).click()
    await alert("You've asked for a new code too many times").waitFor()
    await control.heal()
    const code = await control.code(ann.keptEmail)
    await pages.field('Type code').fill(code === '0000' ? '1111' : '0000')
    await pages.button('Confirm').click()
    await alert('Incorrect code').waitFor()

    // The role can't be saved at first: it is asked for again.
    await page.waitForTimeout(HASTY_PRESS_TIME)
    await control.fail({ path: '/current', method: 'PATCH', status: 500 })
    await pages.confirmCode(control)
    await page.getByText('Complete your profile').waitFor()
    await control.heal()
    await pages.button(/^Healthcare/).click()
    await page.getByTestId('HomeTab').waitFor()
  },
  newcomer,
)

journey(
  'whoever leaves at the phone number signs in later, and chooses the role then',
  async ({ page, control, reopen }) => {
    const pages = new NewcomerPages(page)
    await pages.skipPages()
    await pages.chooseRoleAndCountry(/^Carer/, 'UK/Ireland')
    await pages.createAccount()
    await pages.field('Mobile number').waitFor()
    await page.keyboard.press('Escape')
    await new SignInPage(page).continue().waitFor()

    const later = await reopen()
    await new SignInPage(later).submit(ann.keptEmail, ann.password)
    const laterPages = new NewcomerPages(later)
    await laterPages.confirmPhone(control)
    await laterPages.button(/^Carer/).click()
    await later.getByTestId('HomeTab').waitFor()
    assert.equal((await control.account(ann.keptEmail)).record.userRole, 'CARER')
  },
  newcomer,
)

/** Moves the keyboard's focus on until it stands on the control. */
async function tabTo(page: Page, control: Locator) {
  await control.waitFor()
  for (let stop = 0; stop < 30; stop += 1) {
    if (await control.evaluate((element) => element === document.activeElement)) return
    await page.keyboard.press('Tab')
  }
  throw new Error(`The keyboard does not reach ${control}`)
}

journey(
  'an account is created on a small phone by keyboard alone',
  async ({ page, control }) => {
    const pages = new NewcomerPages(page)
    const { keyboard } = page
    const press = async (target: Locator, key = 'Enter') => {
      await tabTo(page, target)
      await keyboard.press(key)
    }
    await press(pages.button('Create account'))
    await press(pages.button('Skip'))
    await press(pages.button(/Don't have a code/))
    await press(pages.button(/^Carer/))
    await press(page.getByRole('radio', { name: 'USA' }), 'Space')
    await press(pages.button('Next'))

    // The return key leads from field to field.
    await tabTo(page, pages.field('First Name'))
    const { firstName, lastName, email, password } = ann
    for (const text of [firstName, lastName, email, password, password]) {
      await keyboard.type(text)
      await keyboard.press('Enter')
    }
    await press(page.getByRole('checkbox', { name: /18 years/ }), 'Space')
    await press(page.getByRole('checkbox', { name: /Privacy policy/ }), 'Space')
    await pages.button('Accept').waitFor()
    await readMessage(page)
    await press(pages.button('Accept'))
    await press(pages.button('Create account'))

    await press(page.getByRole('link', { name: 'Need help?' }))
    await pages.button('Send code to my email').waitFor()
    await press(pages.button('Back'))
    await tabTo(page, pages.field('Mobile number'))
    await keyboard.type('7400123456')
    await page.locator('button:enabled', { hasText: 'Send code' }).waitFor()
    await keyboard.press('Enter')
    await tabTo(page, pages.field('Type code'))
    await keyboard.type(await control.code(ann.keptEmail))
    await press(pages.button('Confirm'))
    await page.getByTestId('HomeTab').waitFor()
  },
  { ...newcomer, locale: 'en-US', viewport: { width: 320, height: 568 } },
)
