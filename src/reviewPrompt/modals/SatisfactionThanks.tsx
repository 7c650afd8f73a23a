import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ThankYouPicture } from '@/ui/pictures/ThankYouPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = { isGlad: boolean; onClose: () => void }

export const SatisfactionThanks = ({ isGlad, onClose }: Props) => (
  <>
    <ModalBody>
      <View style={styles.picture}>
        <ThankYouPicture size={rem(120)} />
      </View>
      <LocalisedText
        translationKey={
          isGlad ? 'app.common.CSATModal.positiveTitle' : 'app.common.CSATModal.negativeTitle'
        }
        typography="descriptionSemiBold"
        role="heading"
        textAlign="center"
      />
      {isGlad && (
        <LocalisedText
          translationKey="app.common.CSATModal.positiveDescription"
          typography="description"
          textAlign="center"
          marginTop={VerticalSpacing.xs}
        />
      )}
    </ModalBody>
    <PrimaryButton
      onPress={onClose}
      testID="submitCSATReviewButton"
      title="app.common.CSATModal.close"
    />
  </>
)

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: VerticalSpacing.m },
})
