import { useLayoutEffect } from 'react'
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { useClosingUnless } from '@/core/modals/useClosingUnless'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import type { TranslationKey } from '@/i18n/types'
import { Markdown } from '@/ui/markdown/Markdown'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { shieldScreen } from '@/ui/touch/hastyPresses'
import { getWarning } from '../promptSelectors'
import type { Warning } from '../types'
import type { WarningModalId } from '../warningModals'

type Props = PropsWithChildren<{
  modal: WarningModalId
  titleOf: (warning: Warning) => TranslationKey
}>

/** Says that a value is dangerous, and whom to turn to. */
export function WarningModal({ modal, titleOf, children }: Props) {
  const { frame, close } = useQueuedModal(modal)
  const { setIsModalVisible } = frame
  const warning = useSelector(getWarning(modal))
  useClosingUnless(modal, !!warning)
  // What a project says may arrive as a finger is about to close the modal, or just has.
  useLayoutEffect(() => {
    shieldScreen({ isWarning: true })
    setIsModalVisible(true)
  }, [setIsModalVisible, warning])
  if (!warning) return null

  const texts = `app.logs.${warning.form}.highSeverityModal` as const
  return (
    <CustomModal {...frame} isWarning shouldAvoidKeyboard withCloseButton>
      <ModalBody contentContainerStyle={styles.texts}>
        <LocalisedText
          translationKey={titleOf(warning)}
          externalBindingStyles={[styles.value]}
          options={{ grade: warning.entered.grade }}
          role="heading"
          typography="h1"
        />
        {!warning.isSaved && (
          <LocalisedText
            translationKey="app.logs.log.maybeUnsaved"
            typography="descriptionSemiBold"
          />
        )}
        <LocalisedText translationKey={`${texts}.subtitle`} typography="descriptionSemiBold" />
        {warning.notes.length === 0 && (
          <LocalisedText translationKey={`${texts}.moreInfo`} typography="description" />
        )}
        {warning.notes.map(({ projectName, message }, place) => (
          <Markdown key={place} markdownBody={`__Note from ${projectName}:__\n\n ${message}`} />
        ))}
        {children}
      </ModalBody>
      <ModalButtons button={{ title: `${texts}.okButton`, onPress: close }} />
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  texts: { gap: Spacing.m },
  value: { color: appColors.primary_plum },
})
