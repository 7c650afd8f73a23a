import type { ReactElement } from 'react'

import { BrokenScreen } from '@/ui/errors/BrokenScreen'
import { ErrorBoundary } from '@/ui/errors/ErrorBoundary'

/** What every navigator draws around each of its screens: a broken one leaves the others usable. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary fallback={(retry) => <BrokenScreen onRetry={retry} />}>{children}</ErrorBoundary>
)
