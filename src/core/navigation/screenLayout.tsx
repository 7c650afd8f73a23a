import type { ReactElement } from 'react'
import { useDispatch } from 'react-redux'

import { BrokenScreen } from '@/ui/errors/BrokenScreen'
import { ErrorBoundary } from '@/ui/errors/ErrorBoundary'
import { brokenScreenRetried } from '../activity/actions'

function RetriedScreen({ draw }: { draw: () => void }) {
  const dispatch = useDispatch()
  return <BrokenScreen onRetry={() => dispatch(brokenScreenRetried({ draw }))} />
}

/** What every navigator draws around each of its screens: a broken one leaves the others usable. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary fallback={(draw) => <RetriedScreen draw={draw} />}>{children}</ErrorBoundary>
)
