const STORE = 'items'

function settled<Result>(request: IDBRequest<Result>) {
  return new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

function open(name: string) {
  const opening = indexedDB.open(name)
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE)
  return settled(opening)
}

/** Texts under keys in a database of the browser, which has room for records of any size. */
export function openBrowserStore(name: string) {
  let database: Promise<IDBDatabase> | undefined

  const store = async (mode: IDBTransactionMode) => {
    database ??= open(name)
    return (await database).transaction(STORE, mode).objectStore(STORE)
  }

  return {
    getItem: async (key: string): Promise<string | null> =>
      (await settled((await store('readonly')).get(key))) ?? null,
    setItem: async (key: string, value: string) => {
      await settled((await store('readwrite')).put(value, key))
    },
    removeItem: async (key: string) => {
      await settled((await store('readwrite')).delete(key))
    },
  }
}
