import CalendarClock from 'lucide-react-native/icons/calendar-clock'
import Hourglass from 'lucide-react-native/icons/hourglass'
import { StyleSheet, View } from 'react-native'

import { formatShortDate } from '@/core/time/formats'
import { I18n } from '@/i18n/I18n'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { CareRow } from '../../components/CareRow'
import { Detail } from '../../components/Detail'
import type { ListedCycle } from '../cyclesData'

const texts = 'app.mycare.medicationsCycles'

const InProgress = () => (
  <View
    accessible
    aria-label={I18n.t('app.common.accessibility.inProgress')}
    role="img"
    style={styles.sign}
  >
    <Hourglass color={appColors.primary_plum} size={rem(22)} />
  </View>
)

const Delay = () => (
  <View style={styles.sign}>
    <CalendarClock color={appColors.primary_purple} size={rem(22)} />
    <LocalisedText
      translationKey={`${texts}.delay`}
      typography="extraSmallDescriptionSemiBold"
      color="primary_purple"
    />
  </View>
)

type Props = { cycle: ListedCycle; onDelay: (cycle: ListedCycle) => void }

export function CycleRow({ cycle, onDelay }: Props) {
  const { cycleNumber, startDate, isActiveCycle } = cycle
  return (
    <CareRow
      onPress={isActiveCycle ? undefined : () => onDelay(cycle)}
      sign={isActiveCycle ? <InProgress /> : <Delay />}
      style={isActiveCycle && styles.active}
    >
      <LocalisedText
        translationKey={`${texts}.cycleNumber`}
        options={{ cycleNumber }}
        typography="descriptionSemiBold"
      />
      <Detail
        translationKey={`${texts}.cycleStart`}
        options={{ date: formatShortDate(startDate) }}
      />
    </CareRow>
  )
}

const styles = StyleSheet.create({
  sign: { alignItems: 'center', gap: 2, minWidth: rem(40) },
  active: { borderColor: appColors.secondary_plum },
})
