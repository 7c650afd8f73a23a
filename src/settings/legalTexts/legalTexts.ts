/** The links of the texts that a user agrees to. */
export const legalTexts = {
  eula: 'eula',
  privacyPolicy: 'privacy-policy',
  termsAndConditions: 'terms-conditions',
} as const

export type LegalTextName = keyof typeof legalTexts
