import { StyleSheet, View } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import type { WarningMessage } from '../types'
import { WarningNote } from './WarningNote'

type Form = 'logSymptom' | 'logSymptomModal' | 'logTemperature' | 'logBloodPressure'

export type WarningNoticeProps = {
  texts: `app.logs.${Form}.highSeverityModal`
  title: TranslationKey
  titleOptions?: TextOptions
  /** Of the words in the title that tell the value. */
  valueColor?: AppColor
  /** Without them it is the app's own warning. */
  warnings?: WarningMessage[]
  onUnderstood: () => void
}

const OWN_WARNING: WarningMessage[] = [{ default: true }]

/** Says that a value is dangerous, and whom to turn to. */
export const WarningNotice = ({
  texts,
  valueColor = 'primary_plum',
  warnings = OWN_WARNING,
  ...props
}: WarningNoticeProps) => (
  <>
    <View style={styles.texts}>
      <LocalisedText
        translationKey={props.title}
        externalBindingStyles={[{ color: appColors[valueColor] }]}
        options={props.titleOptions}
        role="heading"
        typography="h1"
      />
      <LocalisedText translationKey={`${texts}.subtitle`} typography="descriptionSemiBold" />
      {warnings.map((warning, place) => (
        <WarningNote key={place} ownText={`${texts}.moreInfo`} warning={warning} />
      ))}
    </View>
    <ModalButtons button={{ title: `${texts}.okButton`, onPress: props.onUnderstood }} />
  </>
)

const styles = StyleSheet.create({ texts: { gap: Spacing.m } })
