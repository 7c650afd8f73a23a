import { useSelector } from 'react-redux'

import { getHasFailed } from './failedRequests'
import type { WithFailedRequests } from './failedRequests'

/** Whether the last run of one of these requests has failed. */
export const useHasFailed = (...requests: { type: string }[]) =>
  useSelector((state: WithFailedRequests) =>
    requests.some((request) => getHasFailed(request)(state)),
  )
