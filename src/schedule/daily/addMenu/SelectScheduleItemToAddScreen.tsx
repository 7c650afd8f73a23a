import X from 'lucide-react-native/icons/x'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'

import { IN_BACKGROUND } from '@/core/requests/steering'
import type { TranslationKey } from '@/i18n/types'
import { RoundButton } from '@/ui/buttons/RoundButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { getAllMedicationsRequest } from '../../carePlan/requests'
import { buttonCorner } from '../components/buttonCorner'
import { MenuButton } from './MenuButton'
import { QuickLog } from './QuickLog'
import { useAddMenu } from './useAddMenu'

const Heading = ({ text }: { text: TranslationKey }) => (
  <LocalisedText translationKey={text} typography="h3" role="heading" textAlign="right" />
)

/** The add button, unfolded. */
export function SelectScheduleItemToAddScreen() {
  const dispatch = useDispatch()
  const menu = useAddMenu()

  useEffect(() => {
    dispatch(getAllMedicationsRequest(IN_BACKGROUND))
  }, [dispatch])

  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID="AddScheduleItemView">
      <ScrollView contentContainerStyle={styles.menu}>
        <View style={styles.section}>
          <Heading text="app.mycare.floatingMenu.title" />
          <MenuButton
            onPress={menu.addMedication}
            testID="AddMedicationButton"
            title="app.mycare.floatingMenu.addMedication"
            type="medication"
          />
          <MenuButton
            onPress={menu.addAppointment}
            testID="AddAppointmentButton"
            title="app.mycare.floatingMenu.addAppointment"
            type="appointment"
          />
        </View>
        <View style={styles.section}>
          <Heading text="app.mycare.floatingMenu.asRequiredTitle" />
          <MenuButton
            backgroundColorActive="primary_blue"
            onPress={menu.logAsRequired}
            testID="LogAsRequiredButton"
            title="app.mycare.floatingMenu.logAsRequired"
            type="medication"
          />
        </View>
        {menu.quickLogMedications.length > 0 && (
          <QuickLog
            day={menu.chosenDay}
            medications={menu.quickLogMedications}
            onPress={menu.quickLog}
          />
        )}
      </ScrollView>
      <RoundButton
        Icon={X}
        isRaised
        label="app.general.close"
        onPress={menu.close}
        style={styles.close}
        testID="CancelAddScheduleItem"
      />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
  menu: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: VerticalSpacing.xxl,
    paddingVertical: Spacing.m,
  },
  section: { gap: rem(12), paddingHorizontal: buttonCorner.right },
  close: {
    alignSelf: 'flex-end',
    marginRight: buttonCorner.right,
    marginBottom: buttonCorner.bottom,
  },
})
