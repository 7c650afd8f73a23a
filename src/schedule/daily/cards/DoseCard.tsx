import { memo } from 'react'

import { getIsItemBeingLogged } from '../../events/kinds'
import type { DoseGroup, MedicationItem } from '../../events/types'
import { timesOnPhone } from './cardState'
import { ScheduleItem } from './ScheduleItem'
import type { CardProps } from './ScheduleItem'

type Props = CardProps & {
  item: MedicationItem
  group: MedicationItem[]
  eventsBeingLogged: string[]
  isNextDaySelected: boolean
  onMedGroupPress: (group: DoseGroup) => void
}

/**
 * The doses that are due in one minute and have the same state look like one card. Those that were
 * also logged in one minute stand below one header.
 */
export const DoseCard = memo(function DoseCard({
  item,
  group,
  eventsBeingLogged,
  isNextDaySelected,
  onMedGroupPress,
  ...cardProps
}: Props) {
  const [first] = group
  const before = group[group.indexOf(item) - 1]
  const isInFlight = (dose: MedicationItem) => getIsItemBeingLogged(dose, eventsBeingLogged)
  // While one of them is being logged, the group would log it a second time.
  const canBeLoggedTogether =
    group.length > 1 && item.status !== 'SKIPPED' && !isNextDaySelected && !group.some(isInFlight)

  return (
    <ScheduleItem
      {...cardProps}
      hideHeader={!!before && timesOnPhone(item).logged === timesOnPhone(before).logged}
      isBeingLogged={isInFlight(first) || isInFlight(item)}
      item={item}
      joinsAbove={!!before}
      joinsBelow={item !== group.at(-1)}
      onGroupPress={
        item === first && canBeLoggedTogether
          ? () => onMedGroupPress({ medications: group })
          : undefined
      }
    />
  )
})
