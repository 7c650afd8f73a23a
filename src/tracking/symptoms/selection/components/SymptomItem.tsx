import { memo } from 'react'

import { TypeRow } from '../../../log/components/TypeRow'
import type { FavouriteLogType, LogType } from '../../../log/types'
import { InformationButton } from './InformationButton'

type Props = {
  symptom: LogType
  /** For a row of the prioritised section: who put it there. */
  favouriteType?: FavouriteLogType['favouriteType']
  onPress: (symptom: LogType) => void
}

export const SymptomItem = memo(({ symptom, favouriteType, onPress }: Props) => (
  <TypeRow
    lead={favouriteType && <InformationButton favouriteType={favouriteType} name={symptom.name} />}
    onPress={onPress}
    type={symptom}
  />
))
SymptomItem.displayName = 'SymptomItem'
