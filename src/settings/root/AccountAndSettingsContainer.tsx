import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useBiometry } from '@/accounts/biometrics/useBiometry'
import { getUserRole } from '@/accounts/user/selectors'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { getAllQuestionnairesRequest } from '@/questionnaires/requests'
import { getHasQuestionnaires } from '@/questionnaires/selectors'
import { AccountAndSettings } from './AccountAndSettings'
import { sectionsFor } from './sections'
import type { Row } from './sections'

/**
 * A setting can be opened without the list beneath it. When the list then opens on top, going back
 * must not lead into personal details without a new check.
 */
function useNothingBeneath({ navigation, route }: ScreenProps<'SettingsRoot'>) {
  const { key, name } = route
  useEffect(() => {
    if (navigation.getState().routes[0].key !== key)
      navigation.reset({ index: 0, routes: [{ key, name }] })
  }, [key, name, navigation])
}

export function AccountAndSettingsContainer(screen: ScreenProps<'SettingsRoot'>) {
  useNothingBeneath(screen)
  const dispatch = useDispatch()
  useEffect(() => void dispatch(getAllQuestionnairesRequest(IN_BACKGROUND)), [dispatch])
  const hasQuestionnaires = useSelector(getHasQuestionnaires)
  const role = useSelector(getUserRole)
  const biometryName = useBiometry().name
  const trackEvent = useTrackEvent()

  const open = ({ event, opens }: Row) => {
    if (event) trackEvent(event)
    globalNavigateIn(StackNavigatorRoute.Settings, ...opens)
  }
  return (
    <AccountAndSettings
      biometryName={biometryName}
      onOpen={open}
      sections={sectionsFor({ role, biometryName, hasQuestionnaires })}
    />
  )
}
