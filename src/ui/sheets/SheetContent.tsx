import { useCallback, useLayoutEffect, useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { useDialogKeys } from '@/platform/dialogKeys'
import { shieldFinger } from '../touch/hastyPresses'
import { CloseSheet, useSureClose } from './closing'

type Props = { name?: string; isOpen: boolean; hasRisen: boolean; children: ReactNode }

/** What lies in a sheet, as a dialog to screen readers and keyboards. */
export function SheetContent({ name, isOpen, hasRisen, children }: Props) {
  const dialog = useRef<View>(null)
  const close = useSureClose(hasRisen)
  useDialogKeys(dialog, isOpen, close)
  useLayoutEffect(() => {
    if (isOpen) shieldFinger()
  }, [isOpen])
  const answer = useCallback(() => {
    shieldFinger()
    close()
  }, [close])

  return (
    <View
      ref={dialog}
      aria-hidden={!isOpen}
      aria-label={name}
      aria-modal
      onAccessibilityEscape={close}
      role="dialog"
      style={styles.content}
      tabIndex={-1}
    >
      <CloseSheet value={answer}>{children}</CloseSheet>
    </View>
  )
}

const styles = StyleSheet.create({ content: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } })
