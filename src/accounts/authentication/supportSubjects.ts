/** The subject of letters to support from the screens of the one-time code. */
export const VERIFY_MOBILE_SUBJECT = 'Ostiva-App-Support Verify mobile'
