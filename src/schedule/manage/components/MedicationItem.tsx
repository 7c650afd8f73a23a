import Eye from 'lucide-react-native/icons/eye'
import Pencil from 'lucide-react-native/icons/pencil'
import { StyleSheet } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { getCarePlanLabel } from '../../carePlan/carePlanTypes'
import type { MedicationRecord } from '../../carePlan/types'
import { frequency } from '../frequency'
import { CareRow } from './CareRow'
import { Detail } from './Detail'

type Props = {
  item: MedicationRecord
  /** It is still being taken, and can be changed. */
  isActive: boolean
  onSelectValue: (medication: MedicationRecord) => void
}

export function MedicationItem({ item, isActive, onSelectValue }: Props) {
  const { name, dosage, dosageUnit, careplan } = item
  const carePlanLabel =
    careplan && careplan.type !== 'UNCATEGORIZED' && getCarePlanLabel(careplan.type)
  const { frequencyString, frequencyOptions } = frequency(item)
  const Sign = isActive ? Pencil : Eye

  return (
    <CareRow
      onPress={() => onSelectValue(item)}
      sign={<Sign color={appColors.primary_purple} size={rem(20)} />}
      style={!isActive && styles.faded}
    >
      <LocalisedText
        verbatim={`${name}, ${dosage}${dosageUnit}`}
        typography="descriptionSemiBold"
      />
      {carePlanLabel ? <Detail verbatim={carePlanLabel} /> : null}
      {frequencyString && <Detail translationKey={frequencyString} options={frequencyOptions} />}
    </CareRow>
  )
}

const styles = StyleSheet.create({ faded: { opacity: 0.7 } })
