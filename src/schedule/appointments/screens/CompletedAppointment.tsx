import { formatTime, TimeFormat } from '@/core/time/dates'
import { formatDateWithDay } from '@/core/time/formats'
import { useLocale } from '@/i18n/useLocale'
import { keyOrText } from '@/ui/text/keyOrText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Detail } from '../../manage/components/Detail'
import { PastRecord } from '../../manage/components/PastRecord'
import type { AppointmentFormValues } from '../formValues'

const texts = 'app.mycare.completedAppointment'

type Props = {
  title: string
  appointment: AppointmentFormValues
  onBackPress: () => void
  onDeletePress: () => void
}

export function CompletedAppointment({ title, appointment, ...presses }: Props) {
  useLocale()
  const { contact, date, startTime, endTime, location, notes } = appointment
  return (
    <PastRecord
      {...presses}
      notice={{ verbatim: 'This appointment happened in the past and can’t be edited.' }}
      backTitle={`${texts}.back`}
      deleteTitle={`${texts}.delete_html`}
    >
      <LocalisedText {...keyOrText(title)} typography="descriptionSemiBold" />
      <Detail translationKey={`${texts}.contact`} options={{ contact }} />
      <Detail verbatim={formatDateWithDay(date)} />
      <Detail
        verbatim={`${formatTime(startTime, TimeFormat.Hour12Short)}–${formatTime(endTime, TimeFormat.Hour12Short)}`}
      />
      <Detail translationKey={`${texts}.location`} options={{ location }} />
      <Detail
        translationKey={`${texts}.notes`}
        options={{ notes: notes || 'NA' }}
        typography="smallDescriptionItalic"
      />
    </PastRecord>
  )
}
