import { StyleSheet, View } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { RatingStarsPicture } from '@/ui/pictures/RatingStarsPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { vrem } from '@/ui/theme/units'

type Props = { onAgree: () => void; onDecline: () => void }

export const ReviewQuestion = ({ onAgree, onDecline }: Props) => (
  <>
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
    <View style={styles.choice}>
      <OutlineButton
        externalStyles={styles.button}
        onPress={onDecline}
        testID="ratingDeclineButton"
        title="app.common.inAppReview.choice.no"
      />
      <PrimaryButton
        externalStyles={styles.button}
        onPress={onAgree}
        testID="ratingAgreeButton"
        title="app.common.inAppReview.choice.yes"
      />
    </View>
  </>
)

const styles = StyleSheet.create({
  stars: { width: '68%', height: vrem(76), marginBottom: vrem(20), alignSelf: 'center' },
  choice: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { minWidth: '47%' },
})
