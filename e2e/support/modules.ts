import type { BrowserContext, Page } from 'playwright-core'

/**
 * Does something with each module that runs, from the next opening of the app on. It is given as
 * code in which `module` is known. Metro's runtime names its `define` __d, and runs a module's
 * factory when the module is first used.
 */
export const onEachModule = (phone: Page | BrowserContext, code: string) =>
  phone.addInitScript(`{
    let define
    const watched = (factory) => (...parameters) => {
      const module = parameters[4]
      factory(...parameters)
      ${code}
    }
    Object.defineProperty(globalThis, '__d', {
      set: (given) => (define = given),
      get: () => (factory, ...rest) => define(watched(factory), ...rest),
    })
  }`)
