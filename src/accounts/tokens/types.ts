export const TOKEN_TYPES = { ACCESS: 'access', REFRESH: 'refresh' } as const

export type TokenType = (typeof TOKEN_TYPES)[keyof typeof TOKEN_TYPES]
