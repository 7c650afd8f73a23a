/**
 * The item was logged or removed without this phone's knowledge: from another phone, or by a request
 * whose answer was lost.
 */
export const wasChangedElsewhere = ({ status }: { status?: number | string }) =>
  status === 409 || status === 404
