import { formatTime } from '@/core/time/dates'
import { formatDayAndMonth, onOneLine } from '@/core/time/formats'
import { useLocale } from '@/i18n/useLocale'
import { TextLink } from '@/ui/buttons/TextLink'
import { keyOrText } from '@/ui/text/keyOrText'
import { showAppointmentTitle } from '../../carePlan/appointmentTypes'
import type { AppointmentItem } from '../../events/types'
import { LogBody } from '../components/LogBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import { AppointmentNote } from './AppointmentNote'
import { AppointmentNoteEditor } from './AppointmentNoteEditor'

type Props = {
  logAppointmentData: AppointmentItem
  /** The note is being written. */
  editMode: boolean
  isUpcomingDate: boolean
  enableNotes: boolean
  onSubmit: () => void
  onEditPress: () => void
  onEditNotePress: () => void
  onChange: (notes: string) => void
  onNoteSave: () => void
}

/** One appointment, with its note. */
export function LogAppointment({ logAppointmentData: appointment, ...props }: Props) {
  useLocale()
  const { status, startDate, location, contact } = appointment
  const notes = appointment.notes ?? ''
  const isAttended = status === 'LOGGED'

  return (
    <>
      <LogBody {...keyOrText(showAppointmentTitle(appointment))} type="appointment">
        <LogLine
          translationKey={`app.mycare.logAppointment.${status === 'SCHEDULED' ? 'scheduledTime' : 'loggedTime'}`}
          options={{
            time: formatTime(startDate),
            date: onOneLine(formatDayAndMonth(startDate)),
          }}
        />
        {!props.editMode && (
          <TextLink
            color="primary_plum"
            onPress={props.onEditPress}
            title="app.mycare.logAppointment.editAppointment"
            typography="smallHyperlink"
          />
        )}
        {!!location && (
          <LogLine translationKey="app.mycare.logAppointment.location" options={{ location }} />
        )}
        {!!contact && (
          <LogLine translationKey="app.mycare.logAppointment.contact" options={{ contact }} />
        )}
        {!props.editMode && (
          <AppointmentNote
            enableNotes={props.enableNotes}
            notes={notes}
            onEditNotePress={props.onEditNotePress}
          />
        )}
      </LogBody>
      {props.editMode ? (
        <AppointmentNoteEditor
          notes={notes}
          onChange={props.onChange}
          onNoteSave={props.onNoteSave}
        />
      ) : (
        !props.isUpcomingDate && (
          <LogButton
            isUndo={isAttended}
            onPress={props.onSubmit}
            title={`app.mycare.logAppointment.${isAttended ? 'unattendButton' : 'attendButton'}`}
          />
        )
      )}
    </>
  )
}
