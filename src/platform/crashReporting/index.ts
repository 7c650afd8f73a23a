import { buildSettings } from '../buildSettings'
import { lateService } from '../lateService'
import { reportEarlyCrashes } from './earlyCrashes'
import type { CrashReporting } from './types'

const { SENTRY_DSN } = buildSettings

let loading: Promise<CrashReporting> | undefined
const load = () => (loading ??= import('./sentry').then(({ startSentry }) => startSentry()))

export const crashReporting = lateService<CrashReporting>({
  operations: ['captureException', 'captureMessage', 'addBreadcrumb', 'setUser'],
  load: SENTRY_DSN ? load : undefined,
})

if (SENTRY_DSN) reportEarlyCrashes(load)
