import { useDispatch } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { setContactUsText } from '../actions'

/** Asks before a typed message is thrown away. */
export function ContactUsCancelModal() {
  const { frame, close } = useQueuedModal('CONTACT_US_CANCEL_MODAL')
  const dispatch = useDispatch()

  const discard = () => {
    dispatch(setContactUsText(''))
    globalGoBack()
    close()
  }
  return (
    <ConfirmModal
      {...frame}
      cancelText="app.general.return"
      confirmText="app.general.confirm"
      description="app.contactUs.cancelModal.textMain"
      onConfirm={discard}
      title="app.contactUs.cancelModal.title"
    >
      <LocalisedText
        translationKey="app.contactUs.cancelModal.textSecondary"
        typography="description"
        color="primary_blueOpaque"
      />
    </ConfirmModal>
  )
}
