/**
 * Where a press has just brought something new, the app ignores presses for a moment. Journeys wait
 * for the end of that: the page lays an element under the pointer, and Playwright presses only once
 * it is gone.
 */
export const HOLD_HASTY_PRESSES = `{
  const hand = document.createElement('div')
  let pointer
  const isIgnored = () => {
    const press = { ...pointer, detail: 1, cancelable: true }
    dispatchEvent(new PointerEvent('pointerdown', press))
    return !dispatchEvent(new MouseEvent('mousedown', press))
  }
  const hold = () => {
    document.body.append(hand)
    const waiting = setInterval(() => {
      if (isIgnored()) return
      clearInterval(waiting)
      hand.remove()
    }, 50)
  }
  addEventListener('mousemove', ({ clientX, clientY }) => {
    pointer = { clientX, clientY }
    if (!isIgnored()) return
    const place = 'left: ' + (clientX - 2) + 'px; top: ' + (clientY - 2) + 'px'
    hand.style = 'position: fixed; z-index: 99999; padding: 2px; ' + place
    if (!hand.isConnected) hold()
  })
}`
