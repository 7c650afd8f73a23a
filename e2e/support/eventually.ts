import { AssertionError } from 'node:assert'
import { setTimeout } from 'node:timers/promises'

const LOOKS = 200
const PAUSE = 150

/** Looks again until the assertions hold, for what nothing on the screen tells the end of. */
export async function eventually(assertions: () => Promise<unknown>) {
  for (let looks = 1; looks < LOOKS; looks += 1) {
    try {
      return void (await assertions())
    } catch (error) {
      if (!(error instanceof AssertionError)) throw error
      await setTimeout(PAUSE)
    }
  }
  await assertions()
}
