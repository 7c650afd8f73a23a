/** The markets that an account can belong to; the backend knows them by these values. */
export const territories = { UK_IRE: 'UK_IRE', USA: 'US' } as const

export type Territory = (typeof territories)[keyof typeof territories]

/** The choices of the country screens, with the names that they show. */
export const supportedTerritoriesData = [
  { id: territories.UK_IRE, name: 'UK/Ireland' },
  { id: territories.USA, name: 'USA' },
]
