import { StyleSheet } from 'react-native'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

const texts = 'app.contactUs.submittedModal'

export function ContactUsSubmittedModal() {
  const { frame, close } = useQueuedModal('CONTACT_US_SUBMITTED_MODAL')

  return (
    <CustomModal {...frame} containerStyle={styles.card} onClosePress={close} withCloseButton>
      <LocalisedText translationKey={`${texts}.title`} typography="h2" role="heading" />
      <LocalisedText
        translationKey={`${texts}.textMain`}
        typography="description"
        marginTop={Spacing.l}
      />
      <LocalisedText
        translationKey={`${texts}.textSecondary`}
        typography="description"
        color="primary_blueOpaque"
        marginTop={Spacing.m}
      />
      <PrimaryButton externalStyles={styles.finish} onPress={close} title={`${texts}.finish`} />
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: rem(50), paddingBottom: Spacing.xxl },
  finish: { width: '100%' },
})
