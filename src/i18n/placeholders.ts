import { buildSettings } from '@/platform/buildSettings'
import type { TextOptions } from './types'

// Addresses that texts name; each build has its own.
const settings: TextOptions = {
  supportMailbox: buildSettings.SUPPORT_MAILBOX,
  dataProtectionMailbox: buildSettings.DATA_PROTECTION_MAILBOX,
  sampleEmail: buildSettings.SAMPLE_EMAIL,
}

const missingPlaceholder = (name: string) => `[missing "${name}" value]`

/** The text with its placeholders replaced by their values. */
export const fillPlaceholders = (text: string, options: TextOptions = {}) =>
  text.replace(/{{(\w+)}}/g, (_, name: string) => {
    const value = (name === 'count' && options.formattedCount) || (options[name] ?? settings[name])
    return value === undefined || value === null ? missingPlaceholder(name) : String(value)
  })
