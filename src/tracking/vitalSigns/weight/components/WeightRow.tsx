import { useSelector } from 'react-redux'

import { getSelectedWeightUnit } from '@/accounts/user/selectors'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { ReadingRow } from '../../components/ReadingRow'
import type { RowProps } from '../../components/ReadingRow'
import { getWeightLabel } from '../conversion'

export function WeightRow(row: RowProps) {
  const { value = '', unit } = row.log.data
  return (
    <ReadingRow {...row}>
      <LocalisedText
        verbatim={getWeightLabel(value, unit, useSelector(getSelectedWeightUnit).id)}
        color="primary_plum"
        typography="descriptionSemiBold"
      />
    </ReadingRow>
  )
}
