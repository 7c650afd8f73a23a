import Plus from 'lucide-react-native/icons/plus'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { Tutorial } from '@/dashboard/tutorial/components/Tutorial'
import { RoundButton } from '@/ui/buttons/RoundButton'
import { Z_INDICES } from '@/ui/theme/layers'
import { rem } from '@/ui/theme/units'
import { resetCurrentCarePlan } from '../../carePlan/actions'
import { buttonCorner } from './buttonCorner'

export function AddScheduleItemButton() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const openMenu = () => {
    dispatch(resetCurrentCarePlan())
    trackEvent('pressedAddAppointmentOrMedication')
    globalNavigate(Route.SelectScheduleItemToAddScreen)
  }
  return (
    <View pointerEvents="box-none" style={styles.corner}>
      <Tutorial host="AddScheduleItemButton" />
      <RoundButton
        Icon={Plus}
        isRaised
        label="app.common.accessibility.addToSchedule"
        onPress={openMenu}
        size={rem(48)}
        testID="AddScheduleItemButton"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', ...buttonCorner, zIndex: Z_INDICES.ADD_ITEM_BUTTON },
})
