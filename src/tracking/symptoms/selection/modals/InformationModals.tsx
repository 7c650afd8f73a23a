import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'

import type { ModalId } from '@/core/modals/modalIds'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = PropsWithChildren<{
  id: ModalId
  texts: `app.logs.${'symptom' | 'favorite'}PriorityInfoModal`
}>

const paragraph = { marginTop: Spacing.m, typography: 'description' } as const

function InformationModal({ id, texts, children }: Props) {
  const { frame, close } = useQueuedModal(id)
  return (
    <CustomModal {...frame} containerStyle={styles.card} onClosePress={close} withCloseButton>
      <LocalisedText translationKey={`${texts}.header`} role="heading" typography="h2" />
      <LocalisedText translationKey={`${texts}.text`} {...paragraph} />
      {children}
      <PrimaryButton externalStyles={styles.confirm} onPress={close} title={`${texts}.confirm`} />
    </CustomModal>
  )
}

export const PrioritySymptomInformationModal = () => (
  <InformationModal
    id="PRIORITY_SYMPTOM_INFORMATION_MODAL"
    texts="app.logs.symptomPriorityInfoModal"
  >
    <LocalisedText translationKey="app.logs.symptomPriorityInfoModal.text2" {...paragraph} />
  </InformationModal>
)

export const FavoriteSymptomInformationModal = () => (
  <InformationModal
    id="FAVORITE_SYMPTOM_INFORMATION_MODAL"
    texts="app.logs.favoritePriorityInfoModal"
  />
)

const styles = StyleSheet.create({
  card: { paddingTop: rem(50), paddingBottom: Spacing.xxl },
  confirm: { width: '100%' },
})
