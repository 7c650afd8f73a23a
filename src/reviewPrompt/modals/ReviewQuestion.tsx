import { StyleSheet, View } from 'react-native'

import { ButtonRow } from '@/ui/buttons/ButtonRow'
import { ModalBody } from '@/ui/modal/ModalBody'
import { RatingStarsPicture } from '@/ui/pictures/RatingStarsPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { vrem } from '@/ui/theme/units'

type Props = { onAgree: () => void; onDecline: () => void }

export const ReviewQuestion = ({ onAgree, onDecline }: Props) => (
  <>
    <ModalBody>
      <View style={styles.stars}>
        <RatingStarsPicture />
      </View>
      <LocalisedText
        translationKey="app.common.inAppReview.title_html"
        typography="h2"
        role="heading"
        textAlign="center"
        marginBottom={vrem(12)}
      />
      <LocalisedText
        translationKey="app.common.inAppReview.body"
        typography="description"
        textAlign="center"
      />
    </ModalBody>
    <ButtonRow
      back={{
        title: 'app.common.inAppReview.choice.no',
        onPress: onDecline,
        testID: 'ratingDeclineButton',
      }}
      forward={{
        title: 'app.common.inAppReview.choice.yes',
        onPress: onAgree,
        testID: 'ratingAgreeButton',
      }}
    />
  </>
)

const styles = StyleSheet.create({
  stars: { width: '68%', height: vrem(76), marginBottom: vrem(20), alignSelf: 'center' },
})
