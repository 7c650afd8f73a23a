import { ConfirmModal } from '@/ui/modal/ConfirmModal'

type Props = {
  isVisible: boolean
  onReadTips: () => void
  onBack: () => void
  onHidden: () => void
}

export const StrugglingNotice = ({ isVisible, onReadTips, onBack, onHidden }: Props) => (
  <ConfirmModal
    cancelText="app.logs.feelingSeverity.back"
    confirmText="app.logs.feelingSeverity.readArticle"
    description="app.logs.feelingSeverity.strugglingDescription"
    isModalVisible={isVisible}
    onCancel={onBack}
    onConfirm={onReadTips}
    onModalHide={onHidden}
    testID="feeling-severity-modal"
    title="app.logs.feelingSeverity.strugglingTitle"
  />
)
