import type { RowKeys } from './types'

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 }

export const rowKeys: RowKeys = {
  ofRow(onStep, onLeave) {
    const listeners = {
      onKeyDown(event: KeyboardEvent) {
        if (!(event.key in steps)) return
        event.preventDefault()
        onStep(steps[event.key])
      },
      onBlur({ currentTarget, relatedTarget }: FocusEvent) {
        const isInRow = (currentTarget as Element).contains(relatedTarget as Element | null)
        if (!isInRow) onLeave()
      },
    }
    return listeners as object
  },
  ofButton: (isStop) => ({ tabIndex: isStop ? 0 : -1 }),
  // The row scrolls by itself.
  focus: (button) => (button as unknown as HTMLElement | null)?.focus({ preventScroll: true }),
}
