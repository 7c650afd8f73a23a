import Plus from 'lucide-react-native/icons/plus'
import { ScrollView, StyleSheet, View } from 'react-native'

import type { CalendarDate } from '@/core/time/dates'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { AdviceCard, logSymptomsAdvice } from '../../../log/components/AdviceCard'
import type { LogEntry } from '../../../log/types'
import { LoggedSymptomsList } from '../components/LoggedSymptomsList'

const texts = 'app.logs.symptomsLogsList'

type Props = {
  day: CalendarDate
  loggedSymptoms: LogEntry[]
  onSymptomPress: (log: LogEntry) => void
  onAdd: () => void
  onBack: () => void
}

const Advice = () => (
  <View style={styles.advice}>
    <LocalisedText
      translationKey={`${texts}.advice.title`}
      role="heading"
      textAlign="center"
      typography="h1"
    />
    <AdviceCard cards={logSymptomsAdvice} />
    <LocalisedText
      translationKey={`${texts}.disclaimer`}
      color="primary_plum"
      marginTop={Spacing.xxl}
      textAlign="center"
      typography="smallDescription"
    />
  </View>
)

/** The symptoms of one day. */
export const Symptoms = ({ day, loggedSymptoms, onSymptomPress, onAdd, onBack }: Props) => (
  <ScrollView style={styles.page}>
    {loggedSymptoms.length > 0 ? (
      <LoggedSymptomsList day={day} loggedSymptoms={loggedSymptoms} onPress={onSymptomPress} />
    ) : (
      <Advice />
    )}
    <View style={styles.footer}>
      <PrimaryButton
        leftTitleAccessory={<Plus color={appColors.primary_white} size={rem(20)} />}
        onPress={onAdd}
        title={`${texts}.add`}
      />
      <TextLink onPress={onBack} title={`${texts}.back`} />
    </View>
  </ScrollView>
)

const styles = StyleSheet.create({
  page: { backgroundColor: appColors.background_purple_3 },
  advice: { paddingHorizontal: Spacing.screenX, paddingTop: Spacing.xl },
  footer: { gap: Spacing.xs, paddingBottom: Spacing.m },
})
