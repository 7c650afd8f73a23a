import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { navigateToStore } from '@/platform/appStore'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { closeModal } from '../../modals/actions'
import { getVersionReleaseNotes } from '../selectors'

/** Tells once of each new version, and leads to the store. */
export function AppVersionModal() {
  const releaseNotes = useSelector(getVersionReleaseNotes)
  const dispatch = useDispatch()
  const close = () => dispatch(closeModal('APP_VERSION_MODAL'))

  return (
    <CustomModal
      containerStyle={styles.content}
      isModalVisible
      onClosePress={close}
      testID="AppVersion"
      withCloseButton
    >
      <LocalisedText
        translationKey="app.common.appVersionModal.title"
        typography="h2"
        role="heading"
        marginBottom={VerticalSpacing.l}
      />
      <LocalisedText
        {...(releaseNotes
          ? { verbatim: releaseNotes }
          : { translationKey: 'app.common.appVersionModal.description' })}
        typography="description"
      />
      <PrimaryButton
        externalStyles={styles.button}
        onPress={() => {
          navigateToStore()
          close()
        }}
        title="app.common.appVersionModal.ctaButton"
      />
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: VerticalSpacing.xxl, paddingBottom: VerticalSpacing.l },
  button: { width: '80%', marginBottom: VerticalSpacing.m },
})
