import type { WithSession } from './types'

export const getSessionStart = ({ session }: WithSession) => session.start
