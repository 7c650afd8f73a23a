import { act, screen } from '@testing-library/react-native'
import type { ReactTestInstance } from 'react-test-renderer'

const WIDTH = 375
const heights = { room: 812, part: 100 }

const measured = new WeakSet<object>()

const isHost = ({ type }: ReactTestInstance) => typeof type === 'string'
const asksForSize = (view: ReactTestInstance) => isHost(view) && !!view.props.onLayout
const isRoomForSheets = (view: ReactTestInstance) =>
  asksForSize(view) && view.props.collapsable === true && view.props.pointerEvents === 'box-none'
const holds = (view: ReactTestInstance, role: string) =>
  view.findAll((inner) => inner.props.role === role).length > 0

function measure(view: ReactTestInstance, height: number) {
  const layout = { x: 0, y: 0, width: WIDTH, height }
  view.props.onLayout?.({ nativeEvent: { layout } })
  view.props.onContentSizeChange?.(WIDTH, height)
}

/**
 * Jest lays nothing out, and a sheet that doesn't know its size can neither rise nor close.
 * Tells new sheets of theirs, and says whether there was one.
 */
export function layOutSheets() {
  const layers = screen.root
    .findAll((view) => isHost(view) && view.props.accessibilityViewIsModal && !view.props.role)
    .filter((layer) => !measured.has(layer) && holds(layer, 'dialog'))
  for (const layer of layers) {
    measured.add(layer)
    const parts = layer.findAll(asksForSize)
    act(() => {
      for (const room of screen.root.findAll(isRoomForSheets)) measure(room, heights.room)
      for (const part of parts) measure(part, heights.part)
    })
  }
  return layers.length > 0
}
