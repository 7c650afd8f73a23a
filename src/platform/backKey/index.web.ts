import type { BackKey } from './types'

/** In the browser the Escape key stands in for the back key; a page can't close itself. */
export const backKey: BackKey = {
  listen: (onPress) => {
    const hear = ({ key, target }: KeyboardEvent) => {
      // A dialog over the page closes by the same key.
      const isInDialog = target instanceof Element && target.closest('[role=dialog]')
      if (key === 'Escape' && !isInDialog) onPress()
    }
    window.addEventListener('keydown', hear)
    return () => window.removeEventListener('keydown', hear)
  },
  leaveApp: () => {},
}
