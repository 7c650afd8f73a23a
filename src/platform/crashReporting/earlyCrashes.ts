import { startLateServices } from '../lateService'

/**
 * A crash before the first screen finds no library that could report it: it has the library
 * loaded at once, and is then left to the library's own handler.
 */
export function reportEarlyCrashes(load: () => Promise<unknown>) {
  const endApp = ErrorUtils.getGlobalHandler()

  const handleCrash = async (error: unknown, isFatal?: boolean) => {
    const hasBeenReported = ErrorUtils.getGlobalHandler() !== handleCrash
    if (hasBeenReported) return endApp(error, isFatal)
    startLateServices()
    await load().catch(() => {})
    const newest = ErrorUtils.getGlobalHandler()
    const handle = newest === handleCrash ? endApp : newest
    handle(error, isFatal)
  }
  ErrorUtils.setGlobalHandler(handleCrash)
}
