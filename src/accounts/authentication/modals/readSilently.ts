const MAX_ATTEMPTS = 4
const REPEAT_OPERATION = 400

const pause = () => new Promise((resolve) => setTimeout(resolve, REPEAT_OPERATION))

/** Reads a token again and again, as the secure storage may not be ready yet. */
export async function readSilently(read: () => Promise<string | null>, signal: AbortSignal) {
  for (let attempt = 0; attempt < MAX_ATTEMPTS && !signal.aborted; attempt += 1) {
    const token = await read()
    if (token) return token
    await pause()
  }
  return null
}
