import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { Markdown } from '@/ui/markdown/Markdown'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { getSymptomWarningMessages } from '../../log/draftSelectors'
import type { WarningMessage } from '../../log/types'
import { HighSeverityNotice } from './HighSeverityNotice'

const texts = 'app.logs.logSymptom.highSeverityModal'
const leaveQueue = closeModal('HIGH_SEVERITY_SYMPTOM_MODAL')

const Note = ({ warning }: { warning: WarningMessage }) =>
  warning.default ? (
    <LocalisedText translationKey={`${texts}.moreInfo`} typography="description" />
  ) : (
    <Markdown markdownBody={`__Note from ${warning.projectName}:__\n\n ${warning.message}`} />
  )

export function HighSeveritySymptomModal() {
  const dispatch = useDispatch()
  const warnings = useSelector(getSymptomWarningMessages)
  const hasWarnings = warnings.length > 0
  const close = () => dispatch(leaveQueue)

  // The warnings go with the draft, which may have been emptied while the modal was waiting.
  useEffect(() => {
    if (!hasWarnings) dispatch(leaveQueue)
  }, [dispatch, hasWarnings])
  if (!hasWarnings) return null

  return (
    <CustomModal
      containerStyle={styles.card}
      isModalVisible
      onClosePress={close}
      shouldAvoidKeyboard
      withCloseButton
    >
      <HighSeverityNotice
        grade={warnings[0].grade}
        gradeColor="primary_plum"
        onUnderstood={close}
        texts={texts}
      >
        {warnings.map((warning, index) => (
          <Note key={index} warning={warning} />
        ))}
      </HighSeverityNotice>
    </CustomModal>
  )
}

const styles = StyleSheet.create({ card: { paddingTop: rem(50), paddingBottom: Spacing.xxl } })
