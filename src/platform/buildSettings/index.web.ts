import type { BuildSettings } from './types'

declare global {
  // Written by the page, so that one bundle serves every environment.
  var buildSettings: BuildSettings | undefined
}

export const buildSettings = globalThis.buildSettings ?? ({} as BuildSettings)
