import { StyleSheet } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import type { Grade, LogType } from '../../log/types'
import { levelsOf } from '../grades/grades'
import { SymptomsGradesLog } from '../grades/SymptomsGradesLog'

const texts = 'app.logs.logSymptomModal'

type Props = {
  symptom: Partial<LogType>
  userName: string
  selectedGrade: number
  isActive: boolean
  onChange: (grade: Grade) => void
  onSubmit: () => void
  onClose: () => void
}

export const SymptomModal = ({ symptom, userName, ...props }: Props) => (
  <CustomModal
    containerStyle={styles.card}
    isModalVisible
    onClosePress={props.onClose}
    testID="logSymptomModal"
    withCloseButton
  >
    <ModalBody>
      <LocalisedText
        translationKey={`${texts}.title_html`}
        externalBindingStyles={[styles.symptom]}
        marginBottom={Spacing.l}
        options={{ symptom: symptom.name?.toLowerCase() ?? '', name: userName }}
        role="heading"
        typography="h2"
      />
      <SymptomsGradesLog
        identifier={symptom.identifier}
        levels={[...levelsOf(symptom)].reverse()}
        onSelectGrade={props.onChange}
        reduceSize
        selectedGrade={props.selectedGrade}
      />
    </ModalBody>
    <PrimaryButton
      externalStyles={styles.save}
      isActive={props.isActive}
      onPress={props.onSubmit}
      title="app.general.save"
    />
  </CustomModal>
)

const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.l },
  symptom: { color: appColors.primary_purple },
  save: { marginTop: Spacing.s },
})
