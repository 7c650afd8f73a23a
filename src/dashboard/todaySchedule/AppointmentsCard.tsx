import { formatTime } from '@/core/time/dates'
import { showAppointmentTitle } from '@/schedule/carePlan/appointmentTypes'
import { SCHEDULE_ITEM_ICONS } from '@/schedule/daily/cards/ItemPicture'
import type { AppointmentItem } from '@/schedule/events/types'
import { keyOrText } from '@/ui/text/keyOrText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { ChecklistCard } from './ChecklistCard'
import { ChecklistRow } from './ChecklistRow'

function AppointmentRow({ item, onPress }: { item: AppointmentItem; onPress: () => void }) {
  const { startDate, endDate, title, location, contact, notes, isLogged } = item
  return (
    <ChecklistRow
      time={endDate ? `${formatTime(startDate)}-${formatTime(endDate)}` : formatTime(startDate)}
      isDone={isLogged}
      onPress={onPress}
      testID={`appointment-${title}-${isLogged}`}
    >
      <LocalisedText {...keyOrText(showAppointmentTitle(item))} typography="description" />
      {!!location && (
        <LocalisedText
          translationKey="app.mycare.scheduleItem.location"
          options={{ location }}
          typography="smallDescription"
        />
      )}
      {!!contact && (
        <LocalisedText
          translationKey="app.mycare.scheduleItem.with"
          options={{ contact }}
          typography="smallDescription"
        />
      )}
      {!!notes && (
        <LocalisedText verbatim={notes} typography="descriptionItalic" testID="appointmentNote" />
      )}
    </ChecklistRow>
  )
}

type Props = {
  appointments: AppointmentItem[]
  loggedAppointmentsAmount: number
  onPress: () => void
}

export const AppointmentsCard = ({ appointments, loggedAppointmentsAmount, onPress }: Props) => (
  <ChecklistCard
    Icon={SCHEDULE_ITEM_ICONS.appointment}
    title="app.dashboard.todaysSchedule.appointments.title"
    titleCompleted="app.dashboard.todaysSchedule.appointments.titleCompleted"
    options={{
      count: appointments.length,
      remaining: appointments.length - loggedAppointmentsAmount,
    }}
    onCompletedPress={onPress}
    testID="scheduledAppointment"
  >
    {appointments.map((item) => (
      <AppointmentRow key={item.appointmentId} item={item} onPress={onPress} />
    ))}
  </ChecklistCard>
)
