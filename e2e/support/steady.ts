import { setTimeout } from 'node:timers/promises'

const PAUSE = 150
const SAME_LOOKS = 3

/** Gives a value once it has stopped changing, for what moves at the pace of the machine. */
export async function steady<T>(read: () => Promise<T>) {
  let value = await read()
  for (let same = 0; same < SAME_LOOKS;) {
    await setTimeout(PAUSE)
    const now = await read()
    same = now === value ? same + 1 : 0
    value = now
  }
  return value
}
