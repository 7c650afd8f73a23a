import type { AppColor } from '@/ui/theme/colors'
import type { LogEntry, LogType } from '../../log/types'

type Graded = Pick<LogType, 'levels'>

export const levelsOf = ({ levels }: Graded) => (Array.isArray(levels) ? levels : [])

export const mildestFirst = (symptom: Graded) => [...levelsOf(symptom)].sort((a, b) => a.id - b.id)

export const findLevel = (symptom: Graded, grade?: number) =>
  levelsOf(symptom).find(({ id }) => id === grade)

/** Grade 0 means that the symptom is absent, whatever its level says. */
export const isDangerousGrade = (symptom: Graded, grade: number) =>
  grade > 0 && !!findLevel(symptom, grade)?.isDanger

export const getTextColorByValueOnSymptom = ({ level }: Pick<LogEntry, 'level'>): AppColor =>
  level?.isDanger ? 'accent_redAlert' : 'primary_plum'
