import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { useDropOnceLeft } from '@/core/navigation/useDropOnceLeft'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { ScrollConsentMessage } from '../components/ScrollConsentMessage'
import { getProgramToConsentTo } from '../selectors'
import { useParticipate } from '../useParticipate'

/** Asks a signed-in user for consent to the programme that waits for it. */
export function SettingsProgramConsent() {
  useScreenTracking()
  useDropOnceLeft()
  const programme = useSelector(getProgramToConsentTo)
  useCustomHardwareBackButton({ onBackEvent: programme ? undefined : globalGoBack })
  const participate = useParticipate()

  return (
    <ScreenContainer containerStyles={styles.screen} testID="ProgramConsentScreen">
      {programme && (
        // A tick holds for one programme's text only.
        <ScrollConsentMessage
          key={programme.programId}
          consentMessage={programme.consentMessage}
          onPress={() => participate(programme.programId, programme.code)}
        />
      )}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingHorizontal: 0 } })
