import { useSelector } from 'react-redux'

import { getSelectedTemperatureUnit } from '@/accounts/user/selectors'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { ReadingRow } from '../../components/ReadingRow'
import type { RowProps } from '../../components/ReadingRow'
import { convertTemperature } from '../conversion'
import { getTextColorByValue } from '../normalRange'

export function TemperatureRow(row: RowProps) {
  const shownUnit = useSelector(getSelectedTemperatureUnit)
  const { value = '', unit, notes } = row.log.data
  // Judged as it was measured: rounding into another unit must not move it across a line.
  const color = getTextColorByValue(value, unit)

  return (
    <ReadingRow {...row} testID={[value, notes, appColors[color]].join('-')}>
      <LocalisedText
        translationKey="app.logs.temperature.itemValue"
        options={{ value: convertTemperature(value, unit, shownUnit.id), unit: shownUnit.name }}
        color={color}
        typography="descriptionSemiBold"
      />
      {!!notes && (
        <LocalisedText
          verbatim={notes}
          color="primary_blueOpaque"
          typography="extraSmallDescription"
        />
      )}
    </ReadingRow>
  )
}
