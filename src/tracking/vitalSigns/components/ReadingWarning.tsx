import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = PropsWithChildren<{
  form: 'logTemperature' | 'logBloodPressure'
  isHigh: boolean
  isVisible: boolean
  onUnderstood: () => void
  onClose: () => void
  onHidden: () => void
}>

/** Tells of a reading that is too low or too high. Its children say more about it. */
export function ReadingWarning({ form, isHigh, children, ...modal }: Props) {
  const texts = `app.logs.${form}.highSeverityModal` as const
  return (
    <CustomModal
      containerStyle={styles.card}
      isModalVisible={modal.isVisible}
      onClosePress={modal.onClose}
      onModalHide={modal.onHidden}
      withCloseButton
    >
      <View style={styles.texts}>
        <LocalisedText
          translationKey={`${texts}.${isHigh ? 'titleHigh_html' : 'titleLow_html'}`}
          externalBindingStyles={[styles.level]}
          role="heading"
          typography="h1"
        />
        <LocalisedText translationKey={`${texts}.subtitle`} typography="descriptionSemiBold" />
        {children}
      </View>
      <PrimaryButton
        externalStyles={styles.button}
        onPress={modal.onUnderstood}
        title={`${texts}.okButton`}
      />
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: rem(50), paddingBottom: Spacing.xxl },
  texts: { gap: Spacing.l },
  level: { color: appColors.primary_plum },
  button: { width: '100%' },
})
