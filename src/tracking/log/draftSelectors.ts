import type { WithLog } from './state'

export const getLogFeelingData = ({ log }: WithLog) => log.logFeeling
export const getLogSymptomData = ({ log }: WithLog) => log.logSymptom
export const getLogTemperatureData = ({ log }: WithLog) => log.logTemperature
export const getSelectedActivity = ({ log }: WithLog) => log.selectedActivity
