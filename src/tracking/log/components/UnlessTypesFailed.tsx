import type { PropsWithChildren } from 'react'
import { useDispatch } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { getLogTypesRequest } from '../requests'
import { listStyles } from './typeList'

/** Without the types, a list of them would say that nothing matches whatever is searched for. */
export function UnlessTypesFailed({ children }: PropsWithChildren) {
  const dispatch = useDispatch()
  if (!useHasFailed(getLogTypesRequest)) return children
  return <LoadFailure onRetry={() => dispatch(getLogTypesRequest())} style={listStyles.failure} />
}
