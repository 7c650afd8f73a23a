/*
 * Defines the rules for a new password, each with its check and its two translation keys. The
 * validation schemas pick rules by name, and `meetsAllCriteria` runs the whole set. For example,
 * "Secret-1" has 8 characters but fails `specialChar`, as the hyphen isn't in the list;
 * "Secret-1!" passes.
 */
import type { TranslationKey } from '@/i18n/types'

type Criterion = {
  isMet: (password: string) => boolean
  /** Its row in the checklist under the field. */
  title: TranslationKey
  /** The message under a field that was left without it. */
  error: TranslationKey
}

const MIN_LENGTH = 8
const SPECIAL_CHARACTERS = '!@#$%^&*(),.?\'":{}|<>'

const titles = 'app.login.signUp.fields.password.criteria'
const errors = 'app.general.errors.password'

/** What a new password must have, in the order of the checklist. */
export const passwordCriteria = {
  length: {
    // `length` counts UTF-16 units, so an emoji counts as two or more.
    isMet: (password) => password.length >= MIN_LENGTH,
    title: `${titles}.numberOfCharacters`,
    error: `${errors}.minLength`,
  },
  lowercase: {
    // Plain a to z: an "é" alone doesn't meet this.
    isMet: (password) => /[a-z]/.test(password),
    title: `${titles}.lowercase`,
    error: `${errors}.lowerCase`,
  },
  uppercase: {
    isMet: (password) => /[A-Z]/.test(password),
    title: `${titles}.uppercase`,
    error: `${errors}.upperCase`,
  },
  specialChar: {
    isMet: (password) => [...SPECIAL_CHARACTERS].some((special) => password.includes(special)),
    title: `${titles}.specialSymbol`,
    error: `${errors}.specialSymbol`,
  },
  number: {
    isMet: (password) => /[0-9]/.test(password),
    title: `${titles}.number`,
    error: `${errors}.number`,
  },
  noWhitespace: {
    // An empty password passes here; `length` is what rejects it.
    isMet: (password) => !/\s/.test(password),
    title: `${titles}.whitespace`,
    error: `${errors}.whitespace`,
  },
} satisfies Record<string, Criterion>

export type PasswordCriterion = keyof typeof passwordCriteria

export const meetsAllCriteria = (password: string) =>
  Object.values(passwordCriteria).every(({ isMet }) => isMet(password))
