import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { MessageModal } from '@/ui/modal/MessageModal'

export function PrioritySymptomInformationModal() {
  const { frame, close } = useQueuedModal('PRIORITY_SYMPTOM_INFORMATION_MODAL')
  const texts = 'app.logs.symptomPriorityInfoModal'
  return (
    <MessageModal
      {...frame}
      title={`${texts}.header`}
      paragraphs={[`${texts}.text`, `${texts}.text2`]}
      button={{ title: `${texts}.confirm`, onPress: close }}
    />
  )
}

export function FavoriteSymptomInformationModal() {
  const { frame, close } = useQueuedModal('FAVORITE_SYMPTOM_INFORMATION_MODAL')
  const texts = 'app.logs.favoritePriorityInfoModal'
  return (
    <MessageModal
      {...frame}
      title={`${texts}.header`}
      paragraphs={[`${texts}.text`]}
      button={{ title: `${texts}.confirm`, onPress: close }}
    />
  )
}
