import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'

import { formatCalendarDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { CustomModal } from '@/ui/modal/CustomModal'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { UpdateSign } from '../../daily/components/UpdateSign'

type Props = PropsWithChildren<{
  /** When the dose or the appointment is due, where there is one to log. */
  due?: DateLike
  onClose: () => void
  testID: string
}>

/** The frame of the modals in which a dose or an appointment is logged. */
export const LogModal = ({ due, onClose, testID, children }: Props) => (
  <CustomModal
    containerStyle={styles.card}
    isModalVisible
    onClosePress={onClose}
    shouldAvoidKeyboard
    testID={testID}
    withCloseButton
  >
    {due && <UpdateSign day={formatCalendarDate(due)} style={styles.updateSign} />}
    {children}
  </CustomModal>
)

const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.xl, paddingBottom: Spacing.l },
  // In the row of the close button.
  updateSign: { top: rem(20), left: Spacing.xl },
})
