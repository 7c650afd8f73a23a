import type { BrowserContext } from 'playwright-core'

import type { Control } from './Control'

// The browser's clock takes no more than some 24 days in one jump.
const LONGEST_JUMP = 2 ** 31 - 1

/** The time of the phone and of the stand-in. It runs by itself, and jumps for both at once. */
export class Clock {
  constructor(
    private readonly context: BrowserContext,
    private readonly control: Control,
  ) {}

  /** As when the phone has slept so long: each timer that has come due fires once. */
  async advance(milliseconds: number) {
    await this.control.advanceClock(milliseconds)
    for (let left = milliseconds; left > 0; left -= LONGEST_JUMP) {
      await this.context.clock.fastForward(Math.min(left, LONGEST_JUMP))
    }
  }

  /** Moves on to a later moment, such as "2026-06-18T08:00+01:00". */
  async advanceTo(moment: string) {
    await this.advance(Date.parse(moment) - (await this.control.now()))
  }
}
