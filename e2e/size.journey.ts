import assert from 'node:assert/strict'
import { test } from 'node:test'

import { findBundles } from './bundles'

const LIMIT = 3_200_000

test('What the app loads at its start stays small', () => {
  const [first] = findBundles('dist/browser')
  assert.ok(
    first.bytes <= LIMIT,
    `${first.name} has ${first.bytes} bytes, more than ${LIMIT}. Load what the first screen does not need by import(), and see what it costs with \`npm run measure\`.`,
  )
})
