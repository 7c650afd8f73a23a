import { isRecord } from '../conform'

/** Tells a sound answer by a text that it cannot lack. */
export const hasText = (field: string) => (body: unknown) =>
  isRecord(body) && typeof body[field] === 'string' && body[field] !== ''
