import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal'
import { ScrollView, StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { IconDisc } from '@/tracking/log/components/LogClassIcon'
import type { DailyLogClass } from '@/tracking/log/types'
import { appColors } from '@/ui/theme/colors'
import { sideDashboardPadding } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { CountingTitle } from '../../home/components/CountingTitle'
import type { DailyLogItem } from '../selectors'
import { DailyLogCard } from './DailyLogCard'
import { DailyLogIcon } from './DailyLogIcon'

type Props = {
  items: DailyLogItem[]
  isWaiting: boolean
  /** Until today's logs have come, nobody knows how many are done. */
  areLogsKnown: boolean
  onTitlePress: () => void
  onItemPress: (logType: DailyLogClass) => void
  onCustomisePress: () => void
}

export const DailyLogStrip = ({
  items,
  isWaiting,
  areLogsKnown,
  onTitlePress,
  onItemPress,
  onCustomisePress,
}: Props) => (
  <View>
    <CountingTitle
      label={`app.dashboard.completeDailyLog.${areLogsKnown ? 'title_html' : 'title'}`}
      counts={{
        currentStep: items.filter(({ isLogged }) => isLogged).length,
        amountOfSteps: items.length,
      }}
      onPress={onTitlePress}
    />
    <ScrollView
      contentContainerStyle={styles.cards}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      {items.map((item) => (
        <DailyLogCard
          key={item.logType}
          icon={<DailyLogIcon item={item} />}
          text={item.text}
          isTinted={item.isLogged}
          isLogged={item.isLogged}
          isWaiting={isWaiting}
          onPress={() => onItemPress(item.logType)}
          testID={`dailyLogListItem_${item.logType}`}
        />
      ))}
      <DailyLogCard
        icon={<IconDisc Icon={SlidersHorizontal} tint={appColors.background_white} />}
        text={I18n.t('app.dashboard.completeDailyLog.customiseDailyLog')}
        isTinted
        isWaiting={isWaiting}
        onPress={onCustomisePress}
        testID="customiseDailyLogButton"
      />
    </ScrollView>
  </View>
)

const styles = StyleSheet.create({
  cards: { gap: rem(10), paddingHorizontal: sideDashboardPadding },
})
