import type { UserProject } from '@/accounts/user/types'
import { filterLogByClass } from './lists'
import type { LogEntry, WarningMessage } from './types'

/** A post is answered with a list of logs, an edit with the one log. */
type Answer = LogEntry | LogEntry[]

const valueKeys = { SYMPTOMS: 'grade', TEMPERATURE: 'value' } as const
type WarnedClass = keyof typeof valueKeys

const filterResponseByLogClass = (answer: Answer, logClass: WarnedClass) =>
  Array.isArray(answer) ? filterLogByClass(answer, logClass) : [answer]

function valueOf(log: LogEntry | undefined, logClass: WarnedClass) {
  const key = valueKeys[logClass]
  return { [key]: log?.data[key], unit: log?.data.unit }
}

function processWarningMessages(logs: LogEntry[], logClass: WarnedClass, projects: UserProject[]) {
  const isConsented = (project: string) =>
    projects.find(({ name }) => name === project)?.consentGiven
  return logs.flatMap((log) =>
    (log.warningMessages ?? [])
      .filter(({ projectName }) => isConsented(projectName))
      .map((warning) => ({ ...warning, ...valueOf(log, logClass) })),
  )
}

/**
 * What the user is warned of after a log: the warnings of the projects to which they have
 * consented or, when there are none and the value is dangerous, the app's own.
 */
export function findWarnings(
  answer: Answer,
  logClass: WarnedClass,
  { projects, isDangerous }: { projects: UserProject[]; isDangerous?: boolean },
): WarningMessage[] {
  const logs = filterResponseByLogClass(answer, logClass)
  const ofProjects = processWarningMessages(logs, logClass, projects)
  if (ofProjects.length > 0 || !isDangerous) return ofProjects
  return [{ default: true, ...valueOf(logs[0], logClass) }]
}
