import CircleCheck from 'lucide-react-native/icons/circle-check'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { formatShortDate } from '@/core/time/formats'
import { cardFrame } from '@/ui/cards/cardFrame'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { CareRow } from '../../components/CareRow'
import { Detail } from '../../components/Detail'
import type { CyclesData } from '../cyclesData'

const texts = 'app.mycare.medicationsCycles'

/** A card with another behind it, for several cycles in one. */
const Pile = ({ children }: PropsWithChildren) => (
  <View>
    <View style={styles.behind} />
    {children}
  </View>
)

export function CompletedCycles({
  startDate,
  endDate,
  completedCyclesAmount,
}: NonNullable<CyclesData['completedCyclesData']>) {
  const areSeveral = completedCyclesAmount > 1
  const card = (
    <CareRow
      sign={<CircleCheck color={appColors.accent_green} size={rem(22)} style={styles.sign} />}
    >
      <LocalisedText
        translationKey={areSeveral ? `${texts}.multipleCycles` : `${texts}.singleCycle`}
        options={{ endCycle: completedCyclesAmount }}
        typography="descriptionSemiBold"
        style={styles.faded}
      />
      <Detail
        verbatim={`${formatShortDate(startDate)} - ${formatShortDate(endDate)}`}
        style={styles.faded}
      />
    </CareRow>
  )
  return areSeveral ? <Pile>{card}</Pile> : card
}

export const EndlessCycles = ({
  firstUpcomingCycleNumber,
}: NonNullable<CyclesData['upcomingInfiniteCyclesData']>) => (
  <Pile>
    <CareRow>
      <LocalisedText
        translationKey={`${texts}.endlessCyclesLast`}
        options={{ cycleNumber: firstUpcomingCycleNumber }}
        typography="descriptionSemiBold"
      />
      <Detail translationKey={`${texts}.cycleItemDescription`} />
    </CareRow>
  </Pile>
)

const styles = StyleSheet.create({
  behind: {
    ...cardFrame.card,
    ...StyleSheet.absoluteFill,
    transform: [{ translateX: 3 }, { translateY: -3 }],
  },
  sign: { marginRight: rem(9) },
  faded: { opacity: 0.5 },
})
