import { ReadingWarning } from '../../components/ReadingWarning'
import { isLowTemperature } from '../temperatureData'

export const DangerousTemperatureModal = () => (
  <ReadingWarning
    form="logTemperature"
    isLow={({ value, unit }) => isLowTemperature(value, unit)}
    modal="DANGEROUS_TEMPERATURE_MODAL"
  />
)
