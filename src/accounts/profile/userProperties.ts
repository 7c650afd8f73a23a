import type { CurrentUserRecord } from '../user/types'
import { getAgeBracket } from './ageBracket'

type Known = { isEmployee: boolean | null; firstName: string; now: Date }

/** What event analytics know of a user. */
export const userProperties = (
  record: CurrentUserRecord,
  { isEmployee, firstName, now }: Known,
) => ({
  $email: record.email,
  'User Role': record.userRole,
  'Is Employee': isEmployee,
  'First Name': firstName,
  Gender: record.gender,
  'Age Bracket': getAgeBracket(record.dob, now),
  'Date Joined': record.dateCreated,
  'Cancer Stage': record.signupCancerStage,
  'Cancer Types': record.signupCancerTypes,
  'Marketing Opt In Enabled': record.marketingConsent,
})
