import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { device } from '@/platform/device'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { appColors } from '@/ui/theme/colors'
import { entireScreenWidth, rem } from '@/ui/theme/units'
import { getCheckedProgram, getCurrentInviteCode } from '../../selectors'
import { ScrollConsentMessage } from '../components/ScrollConsentMessage'
import { useParticipate } from '../useParticipate'

/** Asks a patient who came with an invite code for consent, before anything else. */
export function ProgramConsent() {
  useScreenTracking()
  useCustomHardwareBackButton({ exitApp: true })
  const programme = useSelector(getCheckedProgram)
  const lastCode = useSelector(getCurrentInviteCode)
  const participate = useParticipate()

  return (
    <ScreenContainer
      backgroundColor="background_plum_1"
      containerStyles={styles.screen}
      testID="ProgramConsentScreen"
    >
      <View style={styles.card}>
        {programme && (
          <ScrollConsentMessage
            key={programme.programId}
            consentMessage={programme.consentMessage}
            isModal
            onPress={() => participate(programme.programId, programme.code ?? lastCode)}
          />
        )}
      </View>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 0 },
  card: {
    width: device.isTablet ? rem(350) : entireScreenWidth - 2 * rem(20),
    height: '90%',
    overflow: 'hidden',
    borderRadius: rem(23),
    backgroundColor: appColors.background_white,
  },
})
