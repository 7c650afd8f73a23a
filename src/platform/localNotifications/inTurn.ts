let lastChange: Promise<unknown> = Promise.resolve()

/** Changes wait for each other: a cancellation must not overtake what it is meant to cancel. */
export function inTurn(change: () => Promise<unknown>) {
  const done = lastChange.then(change).then(() => {})
  lastChange = done.catch(() => {})
  return done
}
