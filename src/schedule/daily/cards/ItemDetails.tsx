import MessageCircleQuestionMark from 'lucide-react-native/icons/message-circle-question-mark'
import { StyleSheet, View } from 'react-native'

import { keyOrText, shownText } from '@/ui/text/keyOrText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { showAppointmentTitle } from '../../carePlan/appointmentTypes'
import type { AppointmentItem, MedicationItem } from '../../events/types'
import { ItemNote } from './ItemNote'

const Name = (text: LocalisedTextProps) => (
  <LocalisedText typography="descriptionSemiBold" {...text} />
)
const Line = (text: LocalisedTextProps) => <LocalisedText typography="smallDescription" {...text} />

type Props<Item> = { item: Item; allowFreeText: boolean }

export const DoseDetails = ({ item, allowFreeText }: Props<MedicationItem>) => (
  <>
    <Name verbatim={item.title} />
    {item.medication.frequency === 'AS_NEEDED' && (
      <Line translationKey="app.mycare.scheduleItem.asNeededTitle" color="primary_plum" />
    )}
    <Line verbatim={item.descriptionMain} />
    {!!item.descriptionAdditional && <Line verbatim={item.descriptionAdditional} />}
    <ItemNote allowFreeText={allowFreeText} note={item.medication.notes} />
  </>
)

export function AppointmentDetails({ item, allowFreeText }: Props<AppointmentItem>) {
  const { location, contact, notes, appointmentQuestions } = item
  return (
    <>
      <Name {...keyOrText(showAppointmentTitle(item))} />
      {!!location && (
        <Line translationKey="app.mycare.scheduleItem.location" options={{ location }} />
      )}
      {!!contact && <Line translationKey="app.mycare.scheduleItem.with" options={{ contact }} />}
      <ItemNote allowFreeText={allowFreeText} isShortened note={notes} />
      {!!appointmentQuestions?.length && (
        <View style={styles.questions}>
          <MessageCircleQuestionMark color={appColors.primary_plum} size={rem(16)} />
          <View style={styles.questionTexts}>
            {appointmentQuestions.map((question, index) => (
              <Line
                key={index}
                verbatim={`• ${shownText(question)}`}
                typography="extraSmallDescription"
              />
            ))}
          </View>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  questions: {
    flexDirection: 'row',
    gap: rem(8),
    marginTop: rem(8),
    padding: rem(10),
    backgroundColor: appColors.background_purple_3,
    borderRadius: rem(10),
  },
  questionTexts: { flex: 1, gap: rem(4) },
})
