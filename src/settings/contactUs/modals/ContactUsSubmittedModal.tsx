import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

const texts = 'app.contactUs.submittedModal'

export function ContactUsSubmittedModal() {
  const [isVisible, setIsVisible] = useState(true)
  const dispatch = useDispatch()

  return (
    <CustomModal
      containerStyle={styles.card}
      isModalVisible={isVisible}
      onModalHide={() => dispatch(closeModal('CONTACT_US_SUBMITTED_MODAL'))}
      setIsModalVisible={setIsVisible}
      withCloseButton
    >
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
      <PrimaryButton
        externalStyles={styles.finish}
        onPress={() => setIsVisible(false)}
        title={`${texts}.finish`}
      />
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: rem(50), paddingBottom: Spacing.xxl },
  finish: { width: '100%' },
})
