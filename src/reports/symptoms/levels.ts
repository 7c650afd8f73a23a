import type { SymptomLevel } from '@/tracking/log/types'
import { defaultSymptomDegrees } from '../severity'

export const levelsOf = ({ levels }: { levels?: SymptomLevel[] }) =>
  levels?.length ? levels : defaultSymptomDegrees

export const levelOfGrade = (levels: SymptomLevel[], grade?: number) =>
  levels.find(({ id }) => id === Number(grade))

export const gradeColor = (level?: Pick<SymptomLevel, 'isDanger'>) =>
  level?.isDanger ? 'accent_redAlert' : 'primary_purple'
