import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { setContactUsText } from '../actions'

/** Asks before a typed message is thrown away. */
export function ContactUsCancelModal() {
  const [isVisible, setIsVisible] = useState(true)
  const dispatch = useDispatch()

  const discard = () => {
    dispatch(setContactUsText(''))
    globalGoBack()
    setIsVisible(false)
  }
  return (
    <ConfirmModal
      cancelText="app.general.return"
      confirmText="app.general.confirm"
      description="app.contactUs.cancelModal.textMain"
      isModalVisible={isVisible}
      onCancel={() => setIsVisible(false)}
      onConfirm={discard}
      onModalHide={() => dispatch(closeModal('CONTACT_US_CANCEL_MODAL'))}
      title="app.contactUs.cancelModal.title"
    >
      <LocalisedText
        translationKey="app.contactUs.cancelModal.textSecondary"
        typography="description"
        color="primary_blueOpaque"
        marginTop={Spacing.m}
      />
    </ConfirmModal>
  )
}
