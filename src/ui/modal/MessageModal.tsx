import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { LocalisedText } from '../text/LocalisedText'
import { Spacing } from '../theme/spacing'
import type { Typography } from '../theme/typography'
import { rem } from '../theme/units'
import type { CustomModalProps } from './CustomModal'
import { CustomModal } from './CustomModal'
import { ModalBody } from './ModalBody'
import { ModalButtons } from './ModalButtons'
import type { ModalButtonsProps } from './ModalButtons'

export type MessageModalProps = CustomModalProps &
  Partial<ModalButtonsProps> & {
    Picture?: ComponentType<{ size: number }>
    title: TranslationKey
    titleTypography?: Typography
    /** Children stand below them. */
    paragraphs?: TranslationKey[]
    /** The values of the placeholders in the title and the paragraphs. */
    options?: TextOptions
    isCentred?: boolean
  }

/** A modal that says something: a title, a few words and the answers to them. */
export function MessageModal({
  Picture,
  title,
  titleTypography = Picture ? 'h1' : 'h2',
  paragraphs = [],
  options,
  isCentred = !!Picture,
  button,
  link,
  withCloseButton = true,
  children,
  ...frame
}: MessageModalProps) {
  const look = { options, textAlign: isCentred ? 'center' : undefined } as const

  return (
    <CustomModal {...frame} withCloseButton={withCloseButton}>
      <ModalBody contentContainerStyle={styles.message}>
        {Picture && (
          <View style={styles.picture}>
            <Picture size={rem(110)} />
          </View>
        )}
        <LocalisedText
          {...look}
          translationKey={title}
          typography={titleTypography}
          role="heading"
        />
        {paragraphs.map((paragraph) => (
          <LocalisedText
            key={paragraph}
            {...look}
            translationKey={paragraph}
            typography="description"
          />
        ))}
        {children}
      </ModalBody>
      {button && <ModalButtons button={button} link={link} />}
    </CustomModal>
  )
}

const styles = StyleSheet.create({ message: { gap: Spacing.m }, picture: { alignItems: 'center' } })
