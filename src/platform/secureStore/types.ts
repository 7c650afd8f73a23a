/** What a read gives when the user cancels the fingerprint or face prompt. */
export const CANCELLED = 'CANCEL'

export const GENERIC_BIOMETRY_TYPES = { FACE: 'FACE', FINGERPRINT: 'FINGERPRINT' } as const

export type BiometryType = keyof typeof GENERIC_BIOMETRY_TYPES

/** Short secrets in the phone's secure storage, if wanted behind a fingerprint or face check. */
export type SecureStore = {
  /** A failed write is reported, not raised. */
  setKey: (key: string, value: string, isProtected: boolean) => Promise<void>
  /** The value, nothing, or `CANCELLED`. */
  getKey: (key: string, isProtected?: boolean) => Promise<string | null>
  resetKey: (key: string) => Promise<void>
  getGenericSupportedBiometryType: () => Promise<BiometryType | null>
  getSupportedBiometryName: () => Promise<string | null>
}
