import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { MessageModal } from '@/ui/modal/MessageModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { getTzChangeMissedMedications } from '../../events/selectors'
import { MissedDoseRow } from '../components/MissedDoseRow'

const texts = 'app.mycare.missedMedicationsModal'

/** The doses that the move to the new zone's clock has skipped over. */
export function MissedMedicationsModal() {
  const { frame, close } = useQueuedModal('MISSED_MEDICATIONS_MODAL')
  const doses = useSelector(getTzChangeMissedMedications)

  return (
    <MessageModal
      {...frame}
      title={`${texts}.header`}
      paragraphs={[`${texts}.title`]}
      button={{
        title: 'app.general.confirm',
        backgroundColorActive: 'primary_blue',
        onPress: close,
      }}
    >
      <View role="list" style={styles.doses}>
        {doses.map((dose, index) => (
          <MissedDoseRow key={index} dose={dose} />
        ))}
      </View>
      <LocalisedText
        translationKey={`${texts}.description`}
        options={{ count: doses.length }}
        typography="description"
      />
    </MessageModal>
  )
}

const styles = StyleSheet.create({ doses: { gap: Spacing.s } })
