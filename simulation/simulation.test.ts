import { assert, asyncProperty } from 'fast-check'

import { aStory, play } from './story'

// Without them it tells the same few stories each time.
const seed = Number(process.env.SEED ?? 1)
const numRuns = Number(process.env.STORIES ?? 40)

test('whatever happens, what was saved is there, and nothing else has changed', async () => {
  await assert(asyncProperty(aStory, play), { seed, numRuns })
}, 3_600_000)
