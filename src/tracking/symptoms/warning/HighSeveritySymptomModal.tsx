import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { useClosingWithoutRecord } from '@/core/modals/useClosingWithoutRecord'
import { Markdown } from '@/ui/markdown/Markdown'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { getSymptomWarningMessages } from '../../log/draftSelectors'
import type { WarningMessage } from '../../log/types'
import { HighSeverityNotice } from './HighSeverityNotice'

const texts = 'app.logs.logSymptom.highSeverityModal'
const MODAL = 'HIGH_SEVERITY_SYMPTOM_MODAL'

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
  const close = () => dispatch(closeModal(MODAL))

  // The warnings go with the draft, which may have been emptied while the modal was waiting.
  useClosingWithoutRecord(MODAL, hasWarnings)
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
