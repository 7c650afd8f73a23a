/** It belongs to the phone, and outlives a sign-out. */
export type SecurityState = { androidHideAppPreview: boolean }

export type WithSecurity = { security: SecurityState }
