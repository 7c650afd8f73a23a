import { crashReporting } from '../crashReporting'

type Operation = { method: 'setKey' | 'getKey'; key: string; isProtected: boolean }

const codeOf = (error: unknown) => (error as { code?: string } | null)?.code ?? 'NO_CODE'

/** Reports a failure of the secure storage. No part of a stored value ever joins the report. */
export function reportFailure(error: unknown, { method, key, isProtected }: Operation) {
  crashReporting.captureException(error, {
    level: method === 'setKey' ? 'error' : 'warning',
    tags: {
      method,
      errorCode: codeOf(error),
      partialKey: key.slice(0, 5) || 'NO_KEY',
      isSecure: String(isProtected),
    },
  })
}
