import { lateService } from '../lateService'
import type { CrashReporting } from './types'

const { standIn } = lateService<CrashReporting>([
  'captureException',
  'captureMessage',
  'addBreadcrumb',
  'setUser',
])

export const crashReporting = standIn
