import { LocalisedText } from '@/ui/text/LocalisedText'
import { ReadingRow } from '../../components/ReadingRow'
import type { RowProps } from '../../components/ReadingRow'
import { getBloodPressureType } from '../bloodPressureType'

export function BloodPressureRow(row: RowProps) {
  const { systolic = '', diastolic = '' } = row.log.data
  const isUnusual = !!getBloodPressureType(diastolic, systolic)
  const reading = `${systolic}/${diastolic}`
  return (
    <ReadingRow {...row}>
      <LocalisedText
        verbatim={reading}
        color={isUnusual ? 'accent_red_1' : 'primary_plum'}
        testID={`${reading}-${isUnusual ? 'red' : 'green'}`}
        typography="descriptionSemiBold"
      />
    </ReadingRow>
  )
}
