import { WarningModal } from '../../log/components/WarningModal'
import type { LogData } from '../../log/types'

type Props = { isLow: (entered: LogData) => boolean } & (
  | { modal: 'DANGEROUS_TEMPERATURE_MODAL'; form: 'logTemperature' }
  | { modal: 'DANGEROUS_BLOOD_PRESSURE_MODAL'; form: 'logBloodPressure' }
)

/** Tells of a reading that is too low or too high. */
export const ReadingWarning = ({ modal, form, isLow }: Props) => (
  <WarningModal
    modal={modal}
    titleOf={({ entered, isSaved }) => {
      const title = isLow(entered) ? 'titleLow' : 'titleHigh'
      return `app.logs.${form}.highSeverityModal.${title}${isSaved ? '' : 'Unsaved'}_html`
    }}
  />
)
