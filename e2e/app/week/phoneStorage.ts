import type { Page } from 'playwright-core'

const readDatabase = (page: Page, name: string) =>
  page.evaluate(async (database) => {
    const opening = indexedDB.open(database)
    await new Promise((resolve) => (opening.onsuccess = resolve))
    const items: [string, string][] = []
    for (const storeName of opening.result.objectStoreNames) {
      const store = opening.result.transaction(storeName).objectStore(storeName)
      const [keys, values] = [store.getAllKeys(), store.getAll()]
      await new Promise((resolve) => (values.onsuccess = resolve))
      for (const [place, key] of keys.result.entries()) {
        const value = values.result[place]
        items.push([
          `${database}/${key}`,
          typeof value === 'string' ? value : JSON.stringify(value),
        ])
      }
    }
    opening.result.close()
    return items
  }, name)

/** Every text that the app has stored, by its place: "store/user", "local/...". */
export async function readStorage(page: Page) {
  const databases = await page.evaluate(() => indexedDB.databases())
  const stored = await Promise.all(databases.map(({ name = '' }) => readDatabase(page, name)))
  const local = await page.evaluate(() => Object.entries<string>(localStorage))
  return [...stored.flat(), ...local.map(([key, text]) => [`local/${key}`, text])]
}
