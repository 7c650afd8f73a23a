import type { TimedNotification } from './types'

// A phone stacks the older ones beneath.
const MOST_SHOWN = 3

const TRAY = `position: fixed; top: 8px; left: 8px; right: 8px; z-index: 10000;
  display: grid; gap: 6px`
const BANNER = `min-height: 56px; padding: 10px 16px; border: 0; border-radius: 16px;
  background: #2c2c2e; color: #fff; box-shadow: 0 4px 16px #0005; cursor: pointer;
  font: 15px/1.3 system-ui, sans-serif; text-align: left`

let tray: HTMLElement | undefined

/** The browser's stand-in for the phone's notifications: outside the app's screens, above them. */
export function drawBanners(due: TimedNotification[], onPress: (one: TimedNotification) => void) {
  const shown = due.slice(-MOST_SHOWN).reverse()
  const ids = shown.map(({ id }) => id).join()
  if (ids === (tray?.dataset.ids ?? '')) return

  tray ??= document.body.appendChild(document.createElement('section'))
  tray.ariaLabel = 'Notifications'
  tray.style.cssText = TRAY
  tray.dataset.ids = ids
  tray.replaceChildren(
    ...shown.map((notification) => {
      const banner = document.createElement('button')
      banner.style.cssText = BANNER
      banner.textContent = notification.body
      banner.onclick = () => {
        banner.remove()
        onPress(notification)
      }
      return banner
    }),
  )
}
