import type { WithLog } from './state'

export const getLogSymptomData = ({ log }: WithLog) => log.logSymptom
export const getLogTemperatureData = ({ log }: WithLog) => log.logTemperature
export const getSelectedActivity = ({ log }: WithLog) => log.selectedActivity
