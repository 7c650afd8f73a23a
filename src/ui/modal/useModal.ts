import { useCallback, useRef, useState } from 'react'

/** What the frame of a modal takes from the hook that opens and closes it. */
export type ModalFrame = {
  isModalVisible: boolean
  setIsModalVisible: (isVisible: boolean) => void
  onModalHide: () => void
}

/** Opens and closes a modal, such as a screen's question before something is deleted. */
export function useModal({ isOpenAtFirst = false } = {}) {
  const [isModalVisible, setIsModalVisible] = useState(isOpenAtFirst)
  const sequel = useRef<() => void>(undefined)

  const close = useCallback(() => setIsModalVisible(false), [])
  const onModalHide = () => {
    const follow = sequel.current
    sequel.current = undefined
    follow?.()
  }
  const frame: ModalFrame = { isModalVisible, setIsModalVisible, onModalHide }

  return {
    frame,
    open: () => setIsModalVisible(true),
    close,
    /**
     * Acts on the first answer, once the modal has faded: while it is leaving, iOS can neither
     * present another nor take away the screen beneath it.
     */
    closeThen: (follow: () => void) => {
      if (isModalVisible) sequel.current ??= follow
      close()
    },
  }
}
