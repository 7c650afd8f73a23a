import { WarningModal } from '../../log/components/WarningModal'
import type { WarningModalProps } from '../../log/components/WarningModal'

type Props = Omit<WarningModalProps, 'texts' | 'title'> & {
  form: 'logTemperature' | 'logBloodPressure'
  isHigh: boolean
}

/** Tells of a reading that is too low or too high. */
export function ReadingWarning({ form, isHigh, ...modal }: Props) {
  const texts = `app.logs.${form}.highSeverityModal` as const
  return (
    <WarningModal
      {...modal}
      texts={texts}
      title={`${texts}.${isHigh ? 'titleHigh_html' : 'titleLow_html'}`}
    />
  )
}
