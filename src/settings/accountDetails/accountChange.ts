export type AccountDetails = { firstName: string; lastName: string; userEmail: string }

/** The fields that differ from the account's, with the address in lower case. */
export function accountChange(typed: AccountDetails, opening: AccountDetails) {
  const { firstName, lastName } = typed
  const userEmail = typed.userEmail.toLowerCase()
  return {
    ...(firstName !== opening.firstName && { firstName }),
    ...(lastName !== opening.lastName && { lastName }),
    ...(userEmail !== opening.userEmail && { userEmail }),
  }
}
