import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'

import { formatCalendarDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { CustomModal } from '@/ui/modal/CustomModal'
import type { CustomModalProps } from '@/ui/modal/CustomModal'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { useChangeShield } from '@/ui/touch/useChangeShield'
import { UpdateSign } from '../../daily/components/UpdateSign'

type ContentProps = PropsWithChildren<{
  /** When the dose or the appointment is due, where there is one to log. */
  due?: DateLike
  /** What is said of that. The schedule may change it. */
  words?: string
}>

function LogContent({ due, words, children }: ContentProps) {
  useChangeShield(words)
  return (
    <>
      {due && <UpdateSign day={formatCalendarDate(due)} style={styles.updateSign} />}
      {children}
    </>
  )
}

type Props = ContentProps &
  Pick<CustomModalProps, 'isBeingWritten' | 'testID'> & { onClose: () => void }

/** The frame of the modals in which a dose or an appointment is logged. */
export const LogModal = ({ isBeingWritten, onClose, testID, ...content }: Props) => (
  <CustomModal
    containerStyle={styles.card}
    isBeingWritten={isBeingWritten}
    isModalVisible
    onClosePress={onClose}
    shouldAvoidKeyboard
    testID={testID}
    withCloseButton
  >
    <LogContent {...content} />
  </CustomModal>
)

const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.xl, paddingBottom: Spacing.l },
  // In the row of the close button.
  updateSign: { top: rem(20), left: Spacing.xl },
})
