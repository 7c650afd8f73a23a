import { useSelector } from 'react-redux'

import { navigateToStore } from '@/platform/appStore'
import { MessageModal } from '@/ui/modal/MessageModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { useQueuedModal } from '../../modals/useQueuedModal'
import { getVersionReleaseNotes } from '../selectors'

const texts = 'app.common.appVersionModal'

/** Tells once of each new version, and leads to the store. */
export function AppVersionModal() {
  const releaseNotes = useSelector(getVersionReleaseNotes)
  const { frame, close } = useQueuedModal('APP_VERSION_MODAL')
  const update = () => {
    navigateToStore()
    close()
  }

  return (
    <MessageModal
      {...frame}
      title={`${texts}.title`}
      button={{ title: `${texts}.ctaButton`, onPress: update }}
      testID="AppVersion"
    >
      <LocalisedText
        {...(releaseNotes
          ? { verbatim: releaseNotes }
          : { translationKey: `${texts}.description` })}
        typography="description"
      />
    </MessageModal>
  )
}
