import type { WithModals } from '../modals/types'
import type { WithLoading } from './types'

export const getActiveRequests = ({ loading }: WithLoading) => loading.activeRequests

export const getIsRetrying =
  (id: string) =>
  ({ loading }: WithLoading) =>
    loading.retries.underWay.some(({ noticeId }) => noticeId === id)

/** Whether held requests wait for the user to prove who they are. */
export const getIsUserAuthenticating = ({ modals }: WithModals) =>
  modals.modalsList.includes('SESSION_EXPIRATION_MODAL') ||
  modals.modalsList.includes('RETRY_AUTHENTICATION_MODAL')
