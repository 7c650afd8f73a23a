/** The texts that a user agrees to. */
export const legalTexts = {
  eula: { contentLink: 'eula', testID: 'eulaModal' },
  privacyPolicy: { contentLink: 'privacy-policy', testID: 'privacyModal' },
  termsAndConditions: { contentLink: 'terms-conditions', testID: 'TCModal' },
} as const

export type LegalTextName = keyof typeof legalTexts
