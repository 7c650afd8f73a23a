import { strict as assert } from 'node:assert'

import { ann } from '@e2e/accounts/pages/NewcomerPages'
import type { Journey } from '@e2e/support/journey'
import { eventsOf, waitForTold } from '@e2e/support/told'
import { ownWords } from './story'

const deeds = {
  signedUpSuccessfully: 1,
  consentedToProgram: 1,
  newMedicationAdded: 1,
  addedAppointment: 1,
  loggedMedication: 3,
  loggedAppointment: 1,
  symptomLoggedSuccessfully: 4,
  temperatureLoggedSuccessfully: 1,
  articleFavouritedSuccessfully: 1,
}

/** The outside services hear of each deed once, and of nothing that the patient wrote. */
export async function findWeekInAnalytics(week: Journey) {
  const told = await waitForTold(week, (heard) => eventsOf(heard, 'openedReportsRoot').length > 0)
  const counts = Object.keys(deeds).map((name) => [name, eventsOf(told, name).length])
  assert.deepEqual(Object.fromEntries(counts), deeds)

  const everything = JSON.stringify(told)
  const secrets = [...Object.values(ownWords), ann.password, ann.phone.replace(' ', '')]
  assert.deepEqual(
    secrets.filter((secret) => everything.includes(secret)),
    [],
  )
}
