import type { ActionKind } from '../effects/steps'

type Failure = { type: string; status?: number | string; payload: unknown }

/** The failure of a request because its record has been deleted. */
export const failedAsGone = <Failed extends Failure>({
  failed,
}: {
  failed: { match: (action: unknown) => action is Failed }
}) => ({
  match: (action: unknown): action is Failed => failed.match(action) && action.status === 404,
})

/**
 * The end of a deletion after which the record is gone: its success, or the answer that there is no such
 * record. Another phone has deleted it then, or an earlier try whose answer was lost.
 */
export const endOfDeletion = <Failed extends Failure>({
  succeeded,
  failed,
}: {
  succeeded: ActionKind
  failed: { match: (action: unknown) => action is Failed }
}) => ({
  match: (action: unknown): action is Pick<Failed, 'type' | 'payload'> =>
    succeeded.match(action) || failedAsGone({ failed }).match(action),
})
