import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { modalContainer } from '@/ui/theme/containers'
import { Spacing } from '@/ui/theme/spacing'
import { getTzChangeMissedMedications } from '../../events/selectors'
import { MissedDoseRow } from '../components/MissedDoseRow'

const texts = 'app.mycare.missedMedicationsModal'

/** The doses that the move to the new zone's clock has skipped over. */
export function MissedMedicationsModal() {
  const dispatch = useDispatch()
  const doses = useSelector(getTzChangeMissedMedications)
  const close = () => dispatch(closeModal('MISSED_MEDICATIONS_MODAL'))

  return (
    <CustomModal
      containerStyle={modalContainer.content}
      isModalVisible
      onClosePress={close}
      withCloseButton
    >
      <LocalisedText translationKey={`${texts}.header`} typography="h2" role="heading" />
      <LocalisedText
        translationKey={`${texts}.title`}
        typography="description"
        marginTop={Spacing.m}
      />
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
      <PrimaryButton
        backgroundColorActive="primary_blue"
        externalStyles={styles.button}
        onPress={close}
        title="app.general.confirm"
      />
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  doses: { gap: Spacing.s, marginVertical: Spacing.m },
  button: { width: '80%' },
})
