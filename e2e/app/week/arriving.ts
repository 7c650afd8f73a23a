import { NewcomerPages } from '@e2e/accounts/pages/NewcomerPages'
import { Tour } from '@e2e/dashboard/pages/Tour'
import { Programmes } from '@e2e/programmes/pages/Programmes'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import type { Journey } from '@e2e/support/journey'
import { story } from './story'

export async function signUpByInvitation({ page, control }: Journey) {
  const newcomer = new NewcomerPages(page)
  await newcomer.skipPages()
  await newcomer.button(/Received an invite code/).click()
  const programmes = new Programmes(page)
  await programmes.enterCode(story.programme.code)
  await programmes.text(story.programme.name).waitFor()
  await newcomer.button('Next').click()
  await newcomer.createAccount()
  await newcomer.confirmPhone(control)
}

export async function consentAndGiveDiagnosis({ page }: Journey) {
  const programmes = new Programmes(page)
  await programmes.participate()
  await programmes.text('Add your cancer type(s)').waitFor()
  await new SettingsPage(page).choose(/^(Gender|Sex)/, 'Female')
  await new NewcomerPages(page).giveDiagnosis()
}

export const takeTheTour = ({ page }: Journey) => new Tour(page).walk()
