import type { WithLog } from './state'

export const getLogFeelingData = ({ log }: WithLog) => log.logFeeling
export const getLogSymptomData = ({ log }: WithLog) => log.logSymptom
export const getLogTemperatureData = ({ log }: WithLog) => log.logTemperature
export const getSelectedActivity = ({ log }: WithLog) => log.selectedActivity

export const getSymptomWarningMessages = ({ log }: WithLog) => log.logSymptom.warningMessages
export const getTemperatureWarningMessages = ({ log }: WithLog) =>
  log.logTemperature.warningMessages
