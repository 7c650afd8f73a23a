import { useSelector } from 'react-redux'

import type { WithFailedRequests } from './failedRequests'

/** Whether the last run of one of these requests has failed. It stays so until one succeeds. */
export const useHasFailed = (...requests: { type: string }[]) =>
  useSelector(({ failedRequests }: WithFailedRequests) =>
    requests.some(({ type }) => failedRequests[type]),
  )
