import assert from 'node:assert/strict'
import { test } from 'node:test'

import { findBundles } from './bundles'

// Room for the rules and effects of features, and none for the animation or the sheet library.
const LIMIT = 1_800_000

test('What the app loads at its start stays small', () => {
  const first = findBundles('dist/browser').filter(({ isLoadedAtStart }) => isLoadedAtStart)
  const bytes = first.reduce((sum, script) => sum + script.bytes, 0)
  assert.ok(first.length > 0, 'The page names no script.')
  assert.ok(
    bytes <= LIMIT,
    `The first screen waits for ${bytes} bytes, more than ${LIMIT}. Reach what it does not need through src/app/lateCode.ts, and see what it costs with \`npm run measure\`.`,
  )
})
