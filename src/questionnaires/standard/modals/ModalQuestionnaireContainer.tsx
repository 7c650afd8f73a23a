import { StyleSheet } from 'react-native'

import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { Spinner } from '@/ui/screen/Spinner'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { Gratitude } from '../../leaving/Gratitude'
import { QuestionnaireStep } from '../components/QuestionnaireStep'
import { useModalQuestionnaire } from './useModalQuestionnaire'
import type { ModalQuestionnaireId } from './useModalQuestionnaire'

const closingTexts = {
  EQ5D: 'app.questionnaire.EQ5D.steps.END',
  BN20: 'app.questionnaire.BN20.gratitude',
} as const

function ModalQuestionnaireContainer({ id }: { id: ModalQuestionnaireId }) {
  const { stepProps, isPastLastStep, areAllAccepted, finish, close } = useModalQuestionnaire(id)
  const texts = closingTexts[id]
  return (
    <CustomModal containerStyle={styles.card} isModalVisible onClosePress={close} withCloseButton>
      {isPastLastStep ? (
        <ModalBody contentContainerStyle={styles.ending}>
          {areAllAccepted ? (
            <Gratitude title={`${texts}.title`} text={`${texts}.text`} onRead={finish} />
          ) : (
            <Spinner />
          )}
        </ModalBody>
      ) : (
        <QuestionnaireStep {...stepProps} />
      )}
    </CustomModal>
  )
}

export const EQ5DQuestionnaireContainer = () => <ModalQuestionnaireContainer id="EQ5D" />
export const BN20QuestionnaireContainer = () => <ModalQuestionnaireContainer id="BN20" />

const styles = StyleSheet.create({
  // Of one height for all steps, so that the buttons keep their place.
  card: {
    height: '86%',
    paddingHorizontal: 0,
    paddingBottom: 0,
    overflow: 'hidden',
    backgroundColor: appColors.background_purple_3,
  },
  ending: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: Spacing.xl },
})
