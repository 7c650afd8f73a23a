import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { CancelButton } from '../buttons/CancelButton'
import { PrimaryButton } from '../buttons/PrimaryButton'
import { LocalisedText } from '../text/LocalisedText'
import { Spacing } from '../theme/spacing'
import type { Typography } from '../theme/typography'
import { rem } from '../theme/units'
import { CustomModal } from './CustomModal'

type Props = PropsWithChildren<{
  isModalVisible: boolean
  title: TranslationKey
  titleTypography?: Typography
  /** What follows from a yes. Children stand below it. */
  description?: TranslationKey
  /** The values of the placeholders in the title and the description. */
  options?: TextOptions
  confirmText: TranslationKey
  onConfirm: () => void
  confirmTestID?: string
  cancelText?: TranslationKey
  onCancel: () => void
  /** The close button or a press beside the modal, where they don't mean the same as the cancel text. */
  onClose?: () => void
  onModalHide?: () => void
  testID?: string
}>

/** Asks before something is done that is not easily undone. */
export function ConfirmModal(props: Props) {
  const { isModalVisible, title, titleTypography = 'h2', description, options } = props
  return (
    <CustomModal
      containerStyle={styles.card}
      isModalVisible={isModalVisible}
      onClosePress={props.onClose ?? props.onCancel}
      onModalHide={props.onModalHide}
      shouldAvoidKeyboard
      testID={props.testID}
      withCloseButton
    >
      <LocalisedText
        translationKey={title}
        options={options}
        typography={titleTypography}
        role="heading"
      />
      {description && (
        <LocalisedText
          translationKey={description}
          options={options}
          typography="description"
          marginTop={Spacing.l}
        />
      )}
      {props.children}
      <PrimaryButton
        externalStyles={styles.confirm}
        // While it fades out, the question has been answered.
        disabled={!isModalVisible}
        onPress={props.onConfirm}
        testID={props.confirmTestID}
        title={props.confirmText}
      />
      <CancelButton label={props.cancelText} onPress={props.onCancel} />
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: rem(50), paddingBottom: Spacing.m },
  confirm: { width: '100%', marginBottom: Spacing.s },
})
