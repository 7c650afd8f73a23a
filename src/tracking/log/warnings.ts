import type { UserProject } from '@/accounts/user/types'
import { filterLogByClass } from './lists'
import type { LogClass, LogEntry, WarningMessage } from './types'

/** A post is answered with a list of logs, an edit with the one log. */
type Answer = LogEntry | LogEntry[]
type ValueKey = 'grade' | 'value'

const logsIn = (answer: Answer, logClass: LogClass) =>
  Array.isArray(answer) ? filterLogByClass(answer, logClass) : [answer]

const valueOf = (log: LogEntry | undefined, key: ValueKey) => ({
  [key]: log?.data[key],
  unit: log?.data.unit,
})

/** The warnings of those projects to which the user has consented. */
export function processWarningMessages(
  answer: Answer,
  logClass: LogClass,
  key: ValueKey,
  projects: readonly UserProject[],
): WarningMessage[] {
  const isConsented = (project: string) =>
    projects.find(({ name }) => name === project)?.consentGiven
  return logsIn(answer, logClass).flatMap((log) =>
    (log.warningMessages ?? [])
      .filter(({ projectName }) => isConsented(projectName))
      .map((warning) => ({ ...warning, ...valueOf(log, key) })),
  )
}

/** The app's own warning, for a dangerous value of which no project has anything to say. */
export const defaultWarning = (
  answer: Answer,
  logClass: LogClass,
  key: ValueKey,
): WarningMessage => ({ default: true, ...valueOf(logsIn(answer, logClass)[0], key) })
