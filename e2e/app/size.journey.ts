import { strict as assert } from 'node:assert'
import { readFileSync } from 'node:fs'
import { test } from 'node:test'

import { findBundles } from '@e2e/support/bundles'

// For each service, a text that only its library holds.
const libraries = { Sentry: 'sentry_key', Mixpanel: 'api.mixpanel.com', PostHog: 'i.posthog.com' }

const scripts = findBundles('dist/browser').map(({ name, path }) => ({
  name,
  text: readFileSync(path, 'utf8'),
}))
const page = readFileSync('dist/browser/index.html', 'utf8')

for (const [service, mark] of Object.entries(libraries)) {
  test(`the library of ${service} comes after the first screen`, () => {
    const holders = scripts.filter(({ text }) => text.includes(mark)).map(({ name }) => name)
    assert.notDeepEqual(holders, [])
    assert.deepEqual(
      holders.filter((name) => page.includes(name)),
      [],
    )
  })
}
