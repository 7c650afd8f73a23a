import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { useClosingWithoutRecord } from '@/core/modals/useClosingWithoutRecord'
import { CustomModal } from '@/ui/modal/CustomModal'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { WarningNote } from '../../log/components/WarningNote'
import { getSymptomWarningMessages } from '../../log/draftSelectors'
import { HighSeverityNotice } from './HighSeverityNotice'

const texts = 'app.logs.logSymptom.highSeverityModal'
const MODAL = 'HIGH_SEVERITY_SYMPTOM_MODAL'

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
          <WarningNote ownText={`${texts}.moreInfo`} key={index} warning={warning} />
        ))}
      </HighSeverityNotice>
    </CustomModal>
  )
}

const styles = StyleSheet.create({ card: { paddingTop: rem(50), paddingBottom: Spacing.xxl } })
