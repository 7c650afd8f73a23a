/** The classes without a switch are always in the daily log. */
export const customiseLogList = [
  { id: 'SYMPTOMS', title: 'app.logs.customiseLogList.symptoms', showSwitch: false },
  { id: 'FEELING', title: 'app.logs.customiseLogList.feeling', showSwitch: false },
  { id: 'ACTIVITY', title: 'app.logs.customiseLogList.activity', showSwitch: false },
  { id: 'TEMPERATURE', title: 'app.logs.customiseLogList.temperature', showSwitch: false },
  { id: 'WEIGHT', title: 'app.logs.customiseLogList.weight', showSwitch: true },
  { id: 'SLEEP', title: 'app.logs.customiseLogList.sleep', showSwitch: true },
  { id: 'BLOOD_PRESSURE', title: 'app.logs.customiseLogList.bloodPressure', showSwitch: true },
] as const
