import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

journey('a desktop window shows the app in its middle, at the size of a phone', async (walk) => {
  // A window of its own is told nothing beforehand, as under `npm start`.
  const desktop = await walk.context.browser()!.newPage({ viewport: { width: 1375, height: 900 } })
  await desktop.route('http://localhost:5055/**', (route) => route.abort())
  await desktop.goto(`${new URL(walk.page.url()).origin}/?showcase=markdown`)
  await desktop.frameLocator('iframe[title=Ostiva]').getByText('Read the whole guide').waitFor()
  const place = await desktop.getByTitle('Ostiva').boundingBox()
  assert.deepEqual(place, { x: 500, y: 44, width: 375, height: 812 })
  await desktop.close()
})
