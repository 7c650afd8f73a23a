import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { CustomModal } from '@/ui/modal/CustomModal'
import { FootprintsPicture } from '@/ui/pictures/FootprintsPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { healthStoreTexts } from '../texts'

type Props = { onAllow: () => void; onSkip: () => void; onClose: () => void }

const { ending, note } = healthStoreTexts

function invitation() {
  const description = I18n.t('app.common.activitiesPermission.description')
  return ending ? `${description} ${I18n.t(ending)}` : description
}

export const ActivityPermissions = ({ onAllow, onSkip, onClose }: Props) => (
  <CustomModal containerStyle={styles.card} isModalVisible onClosePress={onClose} withCloseButton>
    <LocalisedText
      translationKey="app.common.activitiesPermission.title"
      typography="h1"
      role="heading"
    />
    <LocalisedText verbatim={invitation()} typography="description" marginTop={Spacing.m} />
    {note && (
      <LocalisedText translationKey={note} typography="smallDescription" marginTop={Spacing.m} />
    )}
    <View style={styles.picture}>
      <FootprintsPicture size={rem(140)} />
    </View>
    <PrimaryButton
      externalStyles={styles.allow}
      onPress={onAllow}
      testID="AllowActivityPermission"
      title="app.general.allow"
    />
    <TextLink
      onPress={onSkip}
      role="button"
      testID="SkipActivityPermission"
      title="app.general.skip"
    />
  </CustomModal>
)

const styles = StyleSheet.create({
  card: { paddingTop: rem(50), paddingBottom: Spacing.m },
  picture: { alignItems: 'center', marginTop: Spacing.xl },
  allow: { width: '100%', marginBottom: Spacing.s },
})
