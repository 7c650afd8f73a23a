import Plus from 'lucide-react-native/icons/plus'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { Z_INDICES } from '@/ui/theme/layers'
import { rem } from '@/ui/theme/units'
import { resetCurrentCarePlan } from '../../carePlan/actions'
import { buttonCorner, RoundButton } from './RoundButton'

export function AddScheduleItemButton() {
  const dispatch = useDispatch()
  const openMenu = () => {
    dispatch(resetCurrentCarePlan())
    dispatch(trackMixpanelEvent({ eventName: 'pressedAddAppointmentOrMedication' }))
    globalNavigate(Route.SelectScheduleItemToAddScreen)
  }
  return (
    <RoundButton
      Icon={Plus}
      label="app.common.accessibility.addToSchedule"
      onPress={openMenu}
      size={rem(48)}
      style={styles.button}
      testID="AddScheduleItemButton"
    />
  )
}

const styles = StyleSheet.create({
  button: { position: 'absolute', ...buttonCorner, zIndex: Z_INDICES.ADD_ITEM_BUTTON },
})
