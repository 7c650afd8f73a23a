import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { CustomModal } from '@/ui/modal/CustomModal'
import { rem } from '@/ui/theme/units'
import { SuccessInviteCodeMessage } from '../components/SuccessInviteCodeMessage'
import { getMostRelevantPendingProgram } from '../selectors'

/** Tells a signed-in user of an invitation, and leads to its consent. */
export function SuccessInviteCodeModal() {
  const { name } = useSelector(getMostRelevantPendingProgram) || {}
  const { frame, close } = useQueuedModal('SUCCESS_INVITE_CODE_MODAL')
  const leadsOn = useRef(false)

  const next = () => {
    leadsOn.current = true
    close()
  }
  const onModalHide = () => {
    frame.onModalHide()
    if (leadsOn.current) globalNavigate(Route.SettingsProgramConsent)
  }

  return (
    <CustomModal
      containerStyle={styles.card}
      isModalVisible={frame.isModalVisible}
      onClosePress={close}
      onModalHide={onModalHide}
      testID="SuccessInviteCodeModal"
      withCloseButton
    >
      <SuccessInviteCodeMessage isModal onPress={next} programName={name} />
    </CustomModal>
  )
}

const styles = StyleSheet.create({ card: { paddingVertical: rem(30) } })
