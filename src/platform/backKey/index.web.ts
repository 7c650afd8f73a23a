import type { BackKey } from './types'

/** In the browser the Escape key stands in for the back key; a page can't close itself. */
export const backKey: BackKey = {
  listen: (onPress) => {
    let isPressed = false
    const hearDown = ({ key, target }: KeyboardEvent) => {
      // A dialog over the page closes by the same key.
      const isInDialog = target instanceof Element && target.closest('[role=dialog]')
      isPressed = key === 'Escape' && !isInDialog
    }
    // A modal that opened while the key is down would be closed again by its release.
    const hearUp = () => {
      if (isPressed) onPress()
      isPressed = false
    }
    window.addEventListener('keydown', hearDown)
    window.addEventListener('keyup', hearUp)
    return () => {
      window.removeEventListener('keydown', hearDown)
      window.removeEventListener('keyup', hearUp)
    }
  },
  leaveApp: () => {},
}
