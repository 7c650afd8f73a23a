import BellRing from 'lucide-react-native/icons/bell-ring'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { getProjectsConsents } from '@/accounts/user/selectors'
import { closeModal } from '@/core/modals/actions'
import { finishedAskingForPermission } from '@/core/permissions/actions'
import { requestUserPermission } from '@/notifications/permission/actions'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { declineQuestionnaireReminders } from './actions'
import { getQuestionnairePushNotificationModalStartDay } from './selectors'

const texts = 'app.questionnaire.notificationModal'

/** A start that is today, or further off, is not named. */
const timeframes: Partial<Record<number, string>> = { 1: 'Tomorrow', 2: 'In 2 days' }

export function QuestionnaireNotificationModal() {
  const dispatch = useDispatch()
  const timeframe = timeframes[useSelector(getQuestionnairePushNotificationModalStartDay)]
  const count = useSelector(getProjectsConsents).length

  const accept = () => {
    dispatch(requestUserPermission({ isToggled: true }))
    dispatch(finishedAskingForPermission('PUSH_NOTIFICATIONS'))
    dispatch(closeModal('QUESTIONNAIRE_NOTIFICATION_MODAL'))
  }
  return (
    <CustomModal
      isModalVisible
      onClosePress={() => dispatch(declineQuestionnaireReminders())}
      testID="upcomingQuestionnaires"
      withCloseButton
    >
      <View style={styles.body}>
        <BellRing color={appColors.primary_plum} size={rem(48)} strokeWidth={1.5} />
        <LocalisedText
          translationKey={`${texts}.title`}
          options={{ count }}
          typography="h1"
          textAlign="center"
          role="heading"
        />
        <LocalisedText
          translationKey={`${texts}.${timeframe ? 'timedDescription' : 'genericDescription'}`}
          options={{ count, timeframe }}
          typography="description"
          textAlign="center"
        />
        <PrimaryButton
          title={`${texts}.turnNotificationsOn`}
          onPress={accept}
          externalStyles={styles.button}
        />
      </View>
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.m, paddingTop: rem(40), paddingBottom: Spacing.xxl },
  button: { width: '100%', marginTop: Spacing.s },
})
