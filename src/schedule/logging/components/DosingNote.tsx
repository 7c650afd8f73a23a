import { useSelector } from 'react-redux'

import { getAllowFreeText } from '@/accounts/user/selectors'
import type { MedicationRecord } from '../../carePlan/types'
import { ItemNote } from '../../daily/cards/ItemNote'

type Props = { medication: MedicationRecord; textAlign?: 'center' }

/** How a medicine is to be taken, in the patient's words. */
export const DosingNote = ({ medication, textAlign }: Props) => (
  <ItemNote
    allowFreeText={useSelector(getAllowFreeText)}
    note={medication.notes}
    textAlign={textAlign}
  />
)
