import dayjs from 'dayjs'

/** A test for whole years of age; nobody is too young while no date is given. */
export const isOlderThan =
  (years: number) =>
  (dateOfBirth?: string | null, now: Date = new Date()) =>
    !dateOfBirth || dayjs(now).diff(dateOfBirth, 'year') >= years
