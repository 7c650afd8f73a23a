import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'

type Props = PropsWithChildren<{
  texts: `app.logs.${'logSymptom' | 'logSymptomModal'}.highSeverityModal`
  grade?: number
  gradeColor: AppColor
  onUnderstood: () => void
}>

/** Says that a grade is high and whom to turn to; the children are the notes on it. */
export const HighSeverityNotice = ({ texts, grade, gradeColor, ...props }: Props) => (
  <>
    <LocalisedText
      translationKey={`${texts}.title_html`}
      externalBindingStyles={[{ color: appColors[gradeColor] }]}
      options={{ grade }}
      role="heading"
      typography="h1"
    />
    <LocalisedText
      translationKey={`${texts}.subtitle`}
      marginVertical={Spacing.m}
      typography="descriptionSemiBold"
    />
    {props.children}
    <PrimaryButton
      externalStyles={styles.button}
      onPress={props.onUnderstood}
      title={`${texts}.okButton`}
    />
  </>
)

const styles = StyleSheet.create({ button: { width: '100%' } })
