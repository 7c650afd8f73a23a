import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { cardFrame } from '@/ui/cards/cardFrame'
import { appColors } from '@/ui/theme/colors'
import { getIsItemBeingLogged } from '../../events/kinds'
import type { DoseGroup, MedicationItem } from '../../events/types'
import { timesOnPhone } from './cardState'
import { GroupButton } from './GroupButton'
import { ScheduleItem } from './ScheduleItem'
import type { CardProps } from './ScheduleItem'

type Props = CardProps & {
  members: MedicationItem[]
  eventsBeingLogged: string[]
  isNextDaySelected: boolean
  onMedGroupPress: (group: DoseGroup) => void
}

/**
 * The doses that are due in one minute and have the same state. Those that were also logged in one
 * minute stand below one header.
 */
export const MedicationGroup = memo(function MedicationGroup({
  members,
  eventsBeingLogged,
  isNextDaySelected,
  onMedGroupPress,
  ...cardProps
}: Props) {
  const [parent] = members
  const isInFlight = (dose: MedicationItem) => getIsItemBeingLogged(dose, eventsBeingLogged)
  const isMedicationGroupLogged = members.every(({ isLogged }) => isLogged)
  // While one of them is being logged, the group would log it a second time.
  const canBeLoggedTogether =
    members.length > 1 &&
    parent.status !== 'SKIPPED' &&
    !isNextDaySelected &&
    !members.some(isInFlight)

  const groupButton = canBeLoggedTogether && (
    <GroupButton
      isMedicationGroupLogged={isMedicationGroupLogged}
      onPress={() => onMedGroupPress({ medications: members })}
    />
  )

  return (
    <View style={cardFrame.card}>
      {members.map((dose, place) => (
        <ScheduleItem
          key={dose.medicationEventId}
          {...cardProps}
          {...(dose === parent
            ? { groupButton, medGroupStyle: styles.parent }
            : {
                hideHeader: timesOnPhone(dose).logged === timesOnPhone(members[place - 1]).logged,
                medGroupStyle: styles.member,
              })}
          isBeingLogged={isInFlight(parent) || isInFlight(dose)}
          item={dose}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  parent: { borderTopWidth: 0 },
  member: { borderTopColor: appColors.border_gray_2, borderTopWidth: 1 },
})
