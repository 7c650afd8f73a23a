import type { PropsWithChildren } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { getSymptoms } from '../catalogueSelectors'
import { getLogTypesRequest } from '../requests'
import { listStyles } from './typeList'

/** Without the types, a list of them would say that nothing matches whatever is searched for. */
export function UnlessTypesFailed({ children }: PropsWithChildren) {
  const dispatch = useDispatch()
  // All types come in one answer.
  const areKnown = useSelector(getSymptoms).length > 0
  const hasFailed = useHasFailed(getLogTypesRequest)
  if (areKnown || !hasFailed) return children
  return <LoadFailure onRetry={() => dispatch(getLogTypesRequest())} style={listStyles.failure} />
}
