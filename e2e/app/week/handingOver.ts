import { strict as assert } from 'node:assert'

import { getKeyName } from '@/accounts/tokens/keyName'
import { patients } from '@backend/accounts/patients'
import { ann } from '@e2e/accounts/pages/NewcomerPages'
import { confirmCode, requestCode, SignInPage, signOut } from '@e2e/accounts/pages/SignInPage'
import { Library } from '@e2e/articles/pages/Library'
import { Chat } from '@e2e/chatbot/pages/Chat'
import { Home } from '@e2e/dashboard/pages/Home'
import { Reports } from '@e2e/reports/pages/Reports'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { eventually } from '@e2e/support/eventually'
import type { Journey } from '@e2e/support/journey'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { readStorage } from './phoneStorage'
import { story } from './story'

const { programme, article, ...entered } = story

const marks = [
  new RegExp(`\\b(${ann.firstName}|${ann.lastName})\\b`, 'i'),
  /7400 ?123456|1980-07-31|"FEMALE"/,
  /\b38\.4\b|Blood test|BLOOD_TES|EQ-?5D/,
  ...[programme.name, programme.programId, programme.code, ...Object.values(entered)].map(
    (text) => new RegExp(text),
  ),
]

const marksIn = (text: string) => marks.flatMap((mark) => text.match(mark)?.[0] ?? [])

const accessTokens = [ann.email, ann.keptEmail].map((email) => getKeyName(email, 'access'))

const tracesIn = ([place, text]: string[]) =>
  [...marksIn(text), ...accessTokens.filter((key) => place.endsWith(key))].map(
    (trace) => `${place}: ${trace}`,
  )

export async function handPhoneOver({ page, control }: Journey) {
  const { email, password } = patients.empty
  const traces = (await readStorage(page)).flatMap(tracesIn)
  assert.ok(traces.includes(`store/myCare: ${story.medicine}`), 'the search finds what is there')

  await new Home(page).open()
  await signOut(page)
  await new SignInPage(page).submit(email, password)
  await requestCode(page)
  await confirmCode(page, await control.code(email))
}

export async function findNothingOnTabs({ page }: Journey) {
  const library = new Library(page)
  const chat = new Chat(page)
  const visits = {
    Home: () => new Home(page).open(),
    Schedule: () => DailySchedule.open(page),
    Track: () => new DailyLog(page).open(),
    Reports: () => new Reports(page).open(),
    async Articles() {
      await library.open()
      await library.heart(article, false).waitFor()
    },
    async 'Saved chats'() {
      await new Home(page).open()
      await chat.openSavedChats()
      await page.getByText('Nothing is here yet').waitFor()
    },
  }
  for (const [place, visit] of Object.entries(visits)) {
    await visit()
    const words = await page.locator('body').innerText()
    assert.deepEqual(marksIn(words), [], place)
    assert.doesNotMatch(words, /Grade \d|\d symptom/, place)
  }
}

/** The app writes its state down once changes have paused, and events wait to be sent. */
export async function findNothingStored({ page }: Journey) {
  await eventually(async () => {
    const stored = await readStorage(page)
    assert.ok(stored.some(([, text]) => text.includes(patients.empty.email)))
    assert.deepEqual(stored.flatMap(tracesIn), [])
  })
}
