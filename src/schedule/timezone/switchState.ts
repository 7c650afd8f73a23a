/** Whether the day's list shows the phone's times, or each time in the zone where it was lived. */
export enum ScheduleTimezoneSwitchState {
  HIDE_TIMEZONE,
  SHOW_TIMEZONE,
}
