import { useSelector } from 'react-redux'

import { getStepsTotal, getTopActivities } from '../selectors'
import { TopActivities } from './TopActivities'

export const TopActivitiesContainer = () => (
  <TopActivities
    topActivitiesList={useSelector(getTopActivities)}
    stepsTotal={useSelector(getStepsTotal)}
  />
)
