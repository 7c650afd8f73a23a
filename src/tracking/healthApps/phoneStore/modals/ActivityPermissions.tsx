import { I18n } from '@/i18n/I18n'
import { MessageModal } from '@/ui/modal/MessageModal'
import { FootprintsPicture } from '@/ui/pictures/FootprintsPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { healthStoreTexts } from '../texts'

type Props = { onAllow: () => void; onSkip: () => void; onClose: () => void }

const { ending, note } = healthStoreTexts

function invitation() {
  const description = I18n.t('app.common.activitiesPermission.description')
  return ending ? `${description} ${I18n.t(ending)}` : description
}

export const ActivityPermissions = ({ onAllow, onSkip, onClose }: Props) => (
  <MessageModal
    Picture={FootprintsPicture}
    title="app.common.activitiesPermission.title"
    button={{ title: 'app.general.allow', onPress: onAllow, testID: 'AllowActivityPermission' }}
    link={{ title: 'app.general.skip', onPress: onSkip, testID: 'SkipActivityPermission' }}
    isModalVisible
    onClosePress={onClose}
  >
    <LocalisedText verbatim={invitation()} typography="description" textAlign="center" />
    {note && (
      <LocalisedText translationKey={note} typography="smallDescription" textAlign="center" />
    )}
  </MessageModal>
)
