/** Tells the height of the keyboard on the screen at each change, 0 once it goes; returns its end. */
export type WatchKeyboardHeight = (onHeight: (height: number) => void) => () => void
