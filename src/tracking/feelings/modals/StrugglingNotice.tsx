import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'

const texts = 'app.logs.feelingSeverity'

type Props = ModalFrame & { onReadTips: () => void; onBack: () => void }

export const StrugglingNotice = ({ onReadTips, onBack, ...frame }: Props) => (
  <ConfirmModal
    {...frame}
    cancelText={`${texts}.back`}
    confirmText={`${texts}.readArticle`}
    description={`${texts}.strugglingDescription`}
    onClosePress={onBack}
    onConfirm={onReadTips}
    testID="feeling-severity-modal"
    title={`${texts}.strugglingTitle`}
  />
)
