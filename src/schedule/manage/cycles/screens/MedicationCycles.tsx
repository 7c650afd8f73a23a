/*
 * Lays out a medication's cycles in order of time: the finished group, then the single cycles,
 * then the endless rest. The grouping arrives ready in cyclesData, and a group that is undefined
 * takes no space. Pressing a single cycle hands the whole cycle to the caller, while a button at
 * the end leads to the medication itself.
 */
import Pencil from 'lucide-react-native/icons/pencil'
import { StyleSheet } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { CompletedCycles, EndlessCycles } from '../components/CycleGroups'
import { CycleRow } from '../components/CycleRow'
import type { CyclesData, ListedCycle } from '../cyclesData'

const texts = 'app.mycare.medicationsCycles'

type Props = {
  cyclesData: CyclesData
  medicationName: string
  /**
   * Receives the full cycle, because the caller needs its id, its start date and its number.
   */
  onCycleClick: (cycle: ListedCycle) => void
  onEditMedicationClick: () => void
}

/**
 * The two callbacks stay together in presses; the data props are taken out by name.
 */
export function MedicationCycles({ cyclesData, medicationName, ...presses }: Props) {
  // Either group may be missing: the completed one before the first cycle ends, the endless one
  // when the number of cycles is fixed.
  const { completedCyclesData, nonGroupedCycles, upcomingInfiniteCyclesData } = cyclesData
  return (
    <ScreenContainer containerStyles={styles.content} contentWrapperType="ScrollView">
      <LocalisedText
        translationKey={`${texts}.editText`}
        options={{ medicationName }}
        typography="h2"
        role="heading"
      />
      <LocalisedText
        translationKey={`${texts}.selectCycle`}
        typography="description"
        marginBottom={Spacing.s}
      />
      {completedCyclesData && <CompletedCycles {...completedCyclesData} />}
      {nonGroupedCycles.map((cycle) => (
        <CycleRow key={cycle.cycleId} cycle={cycle} onDelay={presses.onCycleClick} />
      ))}
      {upcomingInfiniteCyclesData && <EndlessCycles {...upcomingInfiniteCyclesData} />}
      <OutlineButton
        externalStyles={styles.edit}
        leftTitleAccessory={<Pencil color={appColors.primary_blue} size={rem(18)} />}
        onPress={presses.onEditMedicationClick}
        title={`${texts}.editButton`}
      />
    </ScreenContainer>
  )
}

/**
 * flexGrow lets short content fill the screen, and flex-end then places it at the bottom. Once the
 * list is taller than the screen, it simply scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: Spacing.s, paddingVertical: Spacing.xl },
  edit: { marginTop: Spacing.s },
})
