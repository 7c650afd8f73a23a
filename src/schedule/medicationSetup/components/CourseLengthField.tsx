import { DayCountField } from './DayCountField'

/** For how many days or cycles a medication is taken. */
export const CourseLengthField = DayCountField
