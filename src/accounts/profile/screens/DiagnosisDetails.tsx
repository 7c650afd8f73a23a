import { StyleSheet, View } from 'react-native'

import { DiagnosisPicture } from '@/ui/pictures/DiagnosisPicture'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { AppColor } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import type { Typography } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'
import { DiagnosisDetailsForm } from '../components/DiagnosisDetailsForm'
import type { DiagnosisDetailsFormProps } from '../components/DiagnosisDetailsForm'

type Props = DiagnosisDetailsFormProps & {
  backgroundColor?: AppColor
  titleTypography?: Typography
}

/** Asks a new patient for the cancer types, the date of birth and the sex. */
export const DiagnosisDetails = ({
  backgroundColor = 'background_plum_1',
  titleTypography = 'descriptionSemiBold',
  ...form
}: Props) => (
  <ScreenContainer
    backgroundColor={backgroundColor}
    contentWrapperType="KeyboardAwareScrollView"
    containerStyles={styles.content}
    testID="DiagnosisDetailsView"
  >
    <View style={styles.picture}>
      <DiagnosisPicture size={rem(160)} />
    </View>
    <LocalisedText
      translationKey="app.completeProfile.diagnosisDetails.title"
      typography={titleTypography}
    />
    <DiagnosisDetailsForm {...form} />
  </ScreenContainer>
)

const styles = StyleSheet.create({
  content: { paddingVertical: VerticalSpacing.l },
  picture: { alignItems: 'center', marginBottom: VerticalSpacing.m },
})
