import assert from 'node:assert/strict'
import type { Locator, Response } from 'playwright-core'

import { journey, readMessage } from '@e2e/support/journey'
import type { Journey, JourneyOptions } from '@e2e/support/journey'
import { watchSettling } from './settling'

const ANSWER_TIME = 500

type FilledForm = {
  /** What is tapped to save. */
  save: Locator
  /** Shows what was entered; a form that closes as it saves has none. */
  kept?: Locator
  /** The way back to `save` after a failure, such as through a question. */
  again?: () => Promise<unknown>
}

type FormCase = {
  /** The saving request's method, and the end of its address. */
  request: readonly [method: string, path: string]
  /** Opens the form and fills it in. */
  fill: (journey: Journey) => Promise<FilledForm>
  options?: JourneyOptions
}

const readEntry = (kept: Locator) =>
  kept.evaluate((shown) => ('value' in shown ? shown.value : shown.textContent))

async function trySaving({ request: [method, path], fill }: FormCase, given: Journey) {
  const { page, control } = given
  const settled = watchSettling(page)
  const isSaving = (answer: Response) =>
    answer.request().method() === method && new URL(answer.url()).pathname.endsWith(path)
  const answerTo = (taps: () => Promise<void>) =>
    Promise.all([page.waitForResponse(isSaving), taps()]).then(settled)
  const { save, kept, again } = await fill(given)

  if (kept) {
    const entry = await readEntry(kept)
    await control.fail({ method, path, status: 500 })
    await answerTo(() => save.click())
    await readMessage(page)
    assert.ok(await kept.isVisible(), 'the form is still open')
    assert.equal(await readEntry(kept), entry)
    await again?.()
  }

  await control.fail({ method, path, delay: ANSWER_TIME })
  await control.forgetRequests()
  await answerTo(() => save.dblclick())
  const saves = (await control.requests()).filter(
    (request) => request.startsWith(`${method} `) && request.endsWith(path),
  )
  assert.equal(saves.length, 1, 'two taps save once')
}

/** Each form keeps what was entered when its save fails, and saves once on two quick taps. */
export function saveSafely(forms: Record<string, FormCase>) {
  for (const [name, form] of Object.entries(forms)) {
    journey(`${name} is saved safely`, (given) => trySaving(form, given), {
      signedInAs: 'empty',
      ...form.options,
    })
  }
}
