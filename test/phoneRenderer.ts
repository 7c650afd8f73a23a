import { act } from 'react'
import type { ReactElement } from 'react'

// The phones' own renderer, over a phone that does no more than the tests say. Jest's knows no touches.

type View = { testID?: string } | null
type Emit = (instance: unknown, event: string, payload: object) => void

let emit: Emit
let surfaces = 0
const instances: Record<string, unknown> = {}

/** What the renderer has told the phone. */
export const told = {
  /** Whether a component took the latest touch: iOS then scrolls nothing around which it lies. */
  isTouchTaken: false,
  /** As "blur field". */
  commands: [] as string[],
}

jest.mock('react-native/src/private/webapis/dom/nodes/specs/NativeDOM', () => ({
  linkRootNode: () => ({}),
  measure: () => {},
}))
jest.mock('react-native/Libraries/NativeComponent/NativeComponentRegistry', () =>
  jest.requireActual('react-native/Libraries/NativeComponent/NativeComponentRegistry'),
)

// The renderer takes hold of the phone's side as soon as it is loaded.
Object.assign(globalThis, {
  nativeFabricUIManager: {
    createNode: (_tag: number, _name: string, _root: number, view: View, instance: unknown) => {
      if (view?.testID) instances[view.testID] = instance
      return view
    },
    createChildSet: () => [],
    appendChild: () => {},
    appendChildToSet: () => {},
    completeRoot: () => {},
    dispatchCommand: (view: View, command: string) => {
      told.commands.push(`${command} ${view?.testID}`)
    },
    setIsJSResponder: (_view: View, isTaken: boolean) => {
      told.isTouchTaken ||= isTaken
    },
    registerEventHandler: (handler: Emit) => {
      emit = handler
    },
  },
})

beforeAll(() => {
  const registry = require('react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry')
  // Jest's own views are of this name.
  registry.register('View', () => registry.get('RCTSinglelineTextInputView'))
})

export function drawOnPhone(element: ReactElement) {
  const fabric = require('react-native/Libraries/Renderer/shims/ReactFabric').default
  surfaces += 1
  act(() => fabric.render(element, surfaces, null, true))
}

const send = (testID: string, event: string, payload = {}) =>
  act(() => emit(instances[testID], event, payload))

export function tap(testID: string, pageX: number, pageY: number) {
  const touch = { identifier: 1, pageX, pageY, timestamp: Date.now() }
  told.isTouchTaken = false
  send(testID, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] })
  send(testID, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] })
}

/** A phone gives a text field the focus by itself, whoever took the touch. */
export function tapField(testID: string, pageX: number, pageY: number) {
  tap(testID, pageX, pageY)
  send(testID, 'topFocus')
}
