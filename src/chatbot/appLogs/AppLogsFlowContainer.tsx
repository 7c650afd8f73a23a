import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { getPatientsNumberRequest } from '../requests'
import { ScriptedChat } from '../script/ScriptedChat'
import { appLogsFlowScheme, firstSteps } from './appLogsFlowScheme'
import { PeopleHelped } from './PeopleHelped'
import { AddButtonPicture } from './pictures/AddButtonPicture'
import { TabPicture } from './pictures/TabPicture'
import { TrackRowPicture } from './pictures/TrackRowPicture'

const extras = {
  peopleHelped: PeopleHelped,
  addButton: AddButtonPicture,
  trackTab: () => <TabPicture marked={StackNavigatorRoute.Track} />,
  reportsTab: () => <TabPicture marked={StackNavigatorRoute.Reports} />,
  symptomsRow: () => <TrackRowPicture marked="SYMPTOMS" />,
  activitiesRow: () => <TrackRowPicture marked="ACTIVITY" />,
  temperatureRow: () => <TrackRowPicture marked="TEMPERATURE" />,
}

/** A tour of what else the app can do, after the first item of a kind in the care plan. */
function AppLogsFlowContainer({ type }: { type: keyof typeof firstSteps }) {
  useScreenTracking('MedicationFlow')
  const dispatch = useDispatch()
  useEffect(() => {
    dispatch(getPatientsNumberRequest(IN_BACKGROUND))
  }, [dispatch])
  return <ScriptedChat script={appLogsFlowScheme} extras={extras} firstStep={firstSteps[type]} />
}

export const MedicationFlowContainer = () => <AppLogsFlowContainer type="medication" />
export const AppointmentFlowContainer = () => <AppLogsFlowContainer type="appointment" />
