import type { WithSession } from './types'

export const getSessionStart = ({ session }: WithSession) => session.start
export const getLeftAt = ({ session }: WithSession) => session.leftAt
