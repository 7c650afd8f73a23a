import type { GuardClicks } from './types'

/** A browser makes a click of each press, and moves the focus, whoever took the touch. */
export const guardClicks: GuardClicks = (isGuarded, areKeysGuarded) => {
  let isPressGuarded = false
  const notePress = ({ clientX, clientY }: PointerEvent) => {
    isPressGuarded = isGuarded(clientX, clientY)
  }
  const stop = (event: MouseEvent) => {
    // Keys and screen readers click without a press, and count none.
    const isStopped = event.detail === 0 ? areKeysGuarded() : isPressGuarded
    if (!isStopped) return
    event.preventDefault()
    if (event.type === 'click') event.stopPropagation()
  }
  window.addEventListener('pointerdown', notePress, true)
  window.addEventListener('mousedown', stop, true)
  window.addEventListener('click', stop, true)
}
