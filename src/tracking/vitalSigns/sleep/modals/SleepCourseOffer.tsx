import { StyleSheet, View } from 'react-native'

import { CancelButton } from '@/ui/buttons/CancelButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { SleepPicture } from '@/ui/pictures/SleepPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

const texts = 'app.logs.logSleep.struggleModal'

export type OfferAnswer = 'accepted' | 'declined' | 'dismissed'

type Props = { isVisible: boolean; onAnswer: (answer: OfferAnswer) => void; onHidden: () => void }

export const SleepCourseOffer = ({ isVisible, onAnswer, onHidden }: Props) => (
  <CustomModal
    containerStyle={styles.card}
    isModalVisible={isVisible}
    onClosePress={() => onAnswer('dismissed')}
    onModalHide={onHidden}
  >
    <View style={styles.offer}>
      <SleepPicture size={rem(110)} />
      <LocalisedText
        translationKey={`${texts}.title`}
        role="heading"
        textAlign="center"
        typography="h1"
      />
      <LocalisedText
        translationKey={`${texts}.description_html`}
        textAlign="center"
        typography="description"
      />
    </View>
    <PrimaryButton
      externalStyles={styles.yes}
      onPress={() => onAnswer('accepted')}
      title={`${texts}.yes`}
    />
    <CancelButton label={`${texts}.no`} onPress={() => onAnswer('declined')} />
  </CustomModal>
)

const styles = StyleSheet.create({
  card: { paddingTop: Spacing.xxl, paddingBottom: Spacing.m },
  offer: { alignItems: 'center', gap: Spacing.m },
  yes: { width: '100%', marginBottom: Spacing.s },
})
