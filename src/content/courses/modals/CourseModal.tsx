import type { ComponentType, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = PropsWithChildren<{
  isModalVisible: boolean
  onModalHide: () => void
  onClose: () => void
  Picture: ComponentType<{ size: number }>
  title: TranslationKey
  paragraphs: TranslationKey[]
  options?: TextOptions
  button: TranslationKey
  onButtonPress?: () => void
}>

/** A picture, a few words and a button, which only closes unless told otherwise. Children follow it. */
export const CourseModal = ({ Picture, options, onClose, ...props }: Props) => (
  <CustomModal
    containerStyle={styles.card}
    isModalVisible={props.isModalVisible}
    onClosePress={onClose}
    onModalHide={props.onModalHide}
    testID="courseModal"
    withCloseButton
  >
    <View style={styles.words}>
      <Picture size={rem(110)} />
      <LocalisedText
        translationKey={props.title}
        options={options}
        role="heading"
        textAlign="center"
        typography="h1"
      />
      {props.paragraphs.map((paragraph) => (
        <LocalisedText
          key={paragraph}
          translationKey={paragraph}
          options={options}
          textAlign="center"
          typography="description"
        />
      ))}
    </View>
    <PrimaryButton
      // While it fades out, it has been answered.
      disabled={!props.isModalVisible}
      externalStyles={styles.button}
      onPress={props.onButtonPress ?? onClose}
      title={props.button}
    />
    {props.children}
  </CustomModal>
)

const styles = StyleSheet.create({
  card: { paddingTop: Spacing.xxl, paddingBottom: Spacing.l },
  words: { alignItems: 'center', gap: Spacing.m },
  button: { width: '100%', marginBottom: Spacing.s },
})
