import CircleAlert from 'lucide-react-native/icons/circle-alert'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import Pencil from 'lucide-react-native/icons/pencil'
import { StyleSheet, View } from 'react-native'

import { formatShortDate } from '@/core/time/formats'
import { keyOrText } from '@/ui/text/keyOrText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { showAppointmentTitle } from '../../carePlan/appointmentTypes'
import type { Appointment } from '../../carePlan/types'
import { attendanceOf } from '../attendance'
import { CareRow } from './CareRow'
import { Detail } from './Detail'

const badges = {
  attended: { Icon: CircleCheck, color: 'accent_green' },
  missed: { Icon: CircleAlert, color: 'accent_redAlert' },
} as const

function Badge({ attendance }: { attendance: keyof typeof badges }) {
  const { Icon, color } = badges[attendance]
  return (
    <View style={styles.badge}>
      <Icon color={appColors[color]} size={rem(16)} />
      <LocalisedText
        translationKey={`app.mycare.scheduleItem.loggedText.${attendance}`}
        typography="extraSmallDescriptionSemiBold"
        color={color}
      />
    </View>
  )
}

type Props = { item: Appointment; onSelectValue: (appointment: Appointment) => void }

export function AppointmentItem({ item, onSelectValue }: Props) {
  const attendance = attendanceOf(item, new Date().getTime())
  return (
    <CareRow
      onPress={() => onSelectValue(item)}
      sign={<Pencil color={appColors.primary_purple} size={rem(20)} />}
    >
      {attendance && <Badge attendance={attendance} />}
      <LocalisedText {...keyOrText(showAppointmentTitle(item))} typography="descriptionSemiBold" />
      {item.startDate ? <Detail verbatim={formatShortDate(item.startDate)} /> : null}
      {item.contact ? <Detail verbatim={item.contact} /> : null}
    </CareRow>
  )
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
})
