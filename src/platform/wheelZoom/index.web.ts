import type { ListenToWheelZoom } from './types'

const TURN_THAT_DOUBLES = 200

/** The wheel with Ctrl, which is also how a browser reports a pinch on a touchpad. */
export const listenToWheelZoom: ListenToWheelZoom = (view, onZoom) => {
  if (!(view instanceof HTMLElement)) return undefined
  const hear = (event: WheelEvent) => {
    if (!event.ctrlKey) return
    // The browser would zoom the whole page.
    event.preventDefault()
    const x = event.clientX - view.getBoundingClientRect().left
    onZoom(2 ** (-event.deltaY / TURN_THAT_DOUBLES), x)
  }
  view.addEventListener('wheel', hear, { passive: false })
  return () => view.removeEventListener('wheel', hear)
}
