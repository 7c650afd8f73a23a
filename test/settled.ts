/** Lets everything run that waits for nothing but other code. */
export async function settled() {
  for (let turn = 0; turn < 50; turn += 1) await Promise.resolve()
  await new Promise(setImmediate)
}
