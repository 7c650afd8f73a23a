import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { getKeyName } from '@/accounts/tokens/keyName'
import { patients } from '@backend/accounts/patients'
import { ann } from '@e2e/accounts/pages/NewcomerPages'
import { confirmCode, requestCode, SignInPage, signOut } from '@e2e/accounts/pages/SignInPage'
import { Library } from '@e2e/articles/pages/Library'
import { Chat } from '@e2e/chatbot/pages/Chat'
import { Home } from '@e2e/dashboard/pages/Home'
import { Reports } from '@e2e/reports/pages/Reports'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { eventually } from '@e2e/support/eventually'
import type { Journey } from '@e2e/support/journey'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { readStorage } from './phoneStorage'
import { story } from './story'

const { programme, article, ...entered } = story

// The day with the most in it: a forgotten dose, the appointment, a symptom and the fever.
const FRIDAY = '2026-06-19'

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

async function openBehindCheck(page: Page, row: string) {
  const settings = new SettingsPage(page)
  await new Home(page).open()
  await settings.open(row)
  await settings.passCheck(patients.empty.password)
  await settings.button(/^Save\b/).waitFor()
}

/** What a screen shows, with what stands in its fields. */
const readScreen = (page: Page) =>
  page.evaluate(() => {
    const fields = document.querySelectorAll<HTMLInputElement>('input, textarea')
    return [document.body.innerText, ...[...fields].map(({ value }) => value)].join('\n')
  })

export async function findNothingOnScreens({ page }: Journey) {
  const library = new Library(page)
  const chat = new Chat(page)
  const dailyLog = new DailyLog(page)
  const reports = new Reports(page)
  const settings = new SettingsPage(page)
  const visits = {
    Home: () => new Home(page).open(),
    Schedule: () => DailySchedule.open(page),
    async 'Schedule of a past day'() {
      const schedule = new DailySchedule(page)
      await schedule.day(FRIDAY).click()
      await schedule.restsOn('Fri19')
    },
    async 'Manage schedule'() {
      await (await ManageSchedule.open(page)).button('Add appointment').waitFor()
    },
    Track: () => dailyLog.open(),
    'Track of a past day': () => dailyLog.chooseDay(FRIDAY),
    Reports: () => reports.open(),
    'Report of a day': () => reports.openDay(FRIDAY, '19 June 2026'),
    async Articles() {
      await library.open()
      await library.heart(article, false).waitFor()
    },
    async 'Saved chats'() {
      await new Home(page).open()
      await chat.openSavedChats()
      await page.getByText('Nothing is here yet').waitFor()
    },
    async Settings() {
      await new Home(page).open()
      await settings.openFromMenu('My account')
      await settings.isAtList()
      assert.equal(await settings.button('My questionnaires').count(), 0)
    },
    'Account details': () => openBehindCheck(page, 'Account details'),
    'Cancer details': () => openBehindCheck(page, 'Cancer & Personal details'),
  }
  for (const [place, visit] of Object.entries(visits)) {
    await visit()
    const words = await readScreen(page)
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
