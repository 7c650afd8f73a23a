import type { UserProject } from '@/accounts/user/types'
import { filterLogByClass } from './lists'
import type { LogData, SavedLog, WarningMessage } from './types'

/** A post is answered with a list of logs, an edit with the one log. */
type Answer = SavedLog | SavedLog[]

const valueKeys = { SYMPTOMS: 'grade', TEMPERATURE: 'value' } as const
type WarnedClass = keyof typeof valueKeys

const filterResponseByLogClass = (answer: Answer, logClass: WarnedClass) =>
  Array.isArray(answer) ? filterLogByClass(answer, logClass) : [answer]

/** The saved value, or the entered one where the answer does not tell it. */
function valueOf(log: SavedLog | undefined, logClass: WarnedClass, entered: LogData) {
  const key = valueKeys[logClass]
  const data = log?.data[key] === undefined ? entered : log.data
  return { [key]: data[key], unit: data.unit }
}

type Facts = { projects: UserProject[]; entered: LogData; isDangerous?: boolean }

function processWarningMessages(
  logs: SavedLog[],
  logClass: WarnedClass,
  { projects, entered }: Facts,
) {
  const isConsented = (project: string) =>
    projects.find(({ name }) => name === project)?.consentGiven
  return logs.flatMap((log) =>
    (log.warningMessages ?? [])
      .filter(({ projectName }) => isConsented(projectName))
      .map((warning) => ({ ...warning, ...valueOf(log, logClass, entered) })),
  )
}

/**
 * What the user is warned of after a log: the warnings of the projects to which they have
 * consented or, when there are none and the value is dangerous, the app's own.
 */
export function findWarnings(
  answer: Answer,
  logClass: WarnedClass,
  facts: Facts,
): WarningMessage[] {
  const logs = filterResponseByLogClass(answer, logClass)
  const ofProjects = processWarningMessages(logs, logClass, facts)
  if (ofProjects.length > 0 || !facts.isDangerous) return ofProjects
  return [{ default: true, ...valueOf(logs[0], logClass, facts.entered) }]
}
