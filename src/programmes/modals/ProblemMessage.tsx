import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { writeToSupport } from '@/platform/mail'
import { TextLink } from '@/ui/buttons/TextLink'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'

type Props = PropsWithChildren<{
  title: TranslationKey
  /** Names the support mailbox, and opens a letter to it. */
  contact?: TranslationKey
  button: TranslationKey
  onPress: () => void
  testID?: string
}>

/** Says what is wrong with an invite code, and what to do about it. */
export const ProblemMessage = ({ title, contact, button, onPress, testID, children }: Props) => (
  <>
    <ModalBody contentContainerStyle={styles.message} testID={testID}>
      <LocalisedText translationKey={title} typography="h1" role="heading" textAlign="center" />
      {children}
      {contact && (
        <TextLink onPress={() => writeToSupport()} title={contact} typography="description" />
      )}
    </ModalBody>
    <ModalButtons button={{ onPress, title: button }} />
  </>
)

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: VerticalSpacing.m } })
