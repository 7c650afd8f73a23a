import flags from 'countries-list/minimal/countries.emoji.min.json'
import names from 'countries-list/minimal/countries.en.min.json'
import {
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min'

export type Country = {
  id: string
  name: string
  /** What people also type to find it. */
  otherNames: string
  flag: string
  dialCode: string
}

const commonNames: Record<string, string> = {
  AE: 'UAE',
  CV: 'Cape Verde',
  CZ: 'Czech Republic',
  GB: 'UK, Great Britain, England, Scotland, Wales, Northern Ireland',
  IE: 'Republic of Ireland, Eire',
  MM: 'Burma',
  NL: 'Holland',
  SZ: 'Swaziland',
  TR: 'Turkey',
  US: 'USA, United States of America',
}

const flagsById: Record<string, string> = flags
const namesById: Record<string, string> = names

/** Every country that has a dial code, by its name. */
export const countries: Country[] = getCountries()
  .filter((id) => id in namesById)
  .map((id) => ({
    id,
    name: namesById[id],
    otherNames: [id, commonNames[id]].join(' '),
    flag: flagsById[id],
    dialCode: `+${getCountryCallingCode(id)}`,
  }))
  .sort((one, other) => one.name.localeCompare(other.name))

/**
 * Phones fill in their own number with the country's code, which stands before the field already.
 * People write "00" for its plus.
 */
export function withoutDialCode(dialCode: string, digits: string) {
  const code = dialCode.slice(1)
  const fromAbroad = digits.replace(/^00/, '')
  const isThereTwice =
    fromAbroad.startsWith(code) &&
    !toInternational(dialCode, digits) &&
    toInternational('+', fromAbroad)
  return isThereTwice ? fromAbroad.slice(code.length) : digits
}

/** The number as networks write it, "+447400123456"; nothing when there can be no such number. */
export function toInternational(dialCode: string, digits: string): string | null {
  const number = parsePhoneNumberFromString(dialCode + digits)
  return number?.isValid() ? number.number : null
}
