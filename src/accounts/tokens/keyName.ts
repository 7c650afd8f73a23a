import { md5 } from 'js-md5'

import type { TokenType } from './types'

/** The name under which a user's token lies in the secure store. Letter case counts. */
export const getKeyName = (email: string, type: TokenType) => md5(`${email}.${type}`)
