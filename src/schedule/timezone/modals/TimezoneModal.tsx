import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { GlobePicture } from '@/ui/pictures/GlobePicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { AnswerExample } from '../components/AnswerExample'

const texts = 'app.common.timezone.newTimezoneModal'

type Props = {
  newSuggestedTimezone: string
  /** Why the question is asked. */
  title: 'title' | 'titleManualUpdate' | 'titleNotAdjusted'
  onKeepPressed: () => void
  onAdjustPressed: () => void
}

/**
 * Asks what is to become of the doses in the new zone. Only an answer closes it, and none can be
 * given before it can have been read: it comes unasked, and moves every dose.
 */
export const TimezoneModal = (props: Props) => (
  <CustomModal isModalVisible isWarning testID="timezoneChangeDetectedModal">
    <ModalBody contentContainerStyle={styles.body}>
      <View style={styles.picture}>
        <GlobePicture size={rem(100)} />
      </View>
      <LocalisedText
        translationKey={`${texts}.${props.title}`}
        options={{ timezone: props.newSuggestedTimezone }}
        typography="h3"
        role="heading"
      />
      <LocalisedText
        translationKey={`${texts}.wouldYouLikeToKeepTaking`}
        typography="description"
      />
      <LocalisedText translationKey={`${texts}.whatDoesThisMean`} typography="h3" role="heading" />
      <AnswerExample answer="keep" />
      <AnswerExample answer="adjust" />
    </ModalBody>
    <PrimaryButton
      externalStyles={styles.button}
      onPress={props.onKeepPressed}
      title={`${texts}.cta.keep`}
    />
    <PrimaryButton
      externalStyles={styles.button}
      onPress={props.onAdjustPressed}
      title={`${texts}.cta.adjust`}
    />
  </CustomModal>
)

const styles = StyleSheet.create({
  body: { gap: Spacing.m },
  picture: { alignItems: 'center' },
  button: { width: '100%', marginTop: Spacing.m },
})
