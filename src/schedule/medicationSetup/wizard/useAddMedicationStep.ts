/*
 * Holds the user's position in the wizard and moves it forward and back. The answers live in the
 * store while the position is local state, so leaving the wizard drops the position but not what
 * was dispatched. The screen gets the step's name and progress together with the two functions
 * that change the position.
 */
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { addMedication, setMedicationToAddData } from '../../carePlan/actions'
import { selectMedicationToAddData } from '../../carePlan/selectors'
import { getIsAddingAsRequired } from './selectors'
import { stepEvents } from './stepEvents'
import { currentStep, firstPosition, stepBack, stepForward } from './stepMachine'
import { stepsData } from './stepsData'
import type { StepAnswers } from './stepsData'

/** Leads through the steps of the wizard, and sends the medication after the last. */
export function useAddMedicationStep() {
  const dispatch = useDispatch()
  const medication = useSelector(selectMedicationToAddData)
  const isAsNeeded = useSelector(getIsAddingAsRequired)
  // The starting position is computed on mount. A later change of isAsNeeded does not move a
  // wizard that is already open.
  const [position, setPosition] = useState(() => firstPosition(isAsNeeded))
  const name = currentStep(position)
  const { progress, isFinal } = stepsData[name]

  function goToNextStep(answers: StepAnswers) {
    // Has to come before addMedication, which is dispatched without arguments and so depends on
    // the answers being in the store.
    dispatch(setMedicationToAddData(answers))
    dispatch(trackMixpanelEvent(stepEvents[name](answers)))
    if (isFinal) dispatch(addMedication())
    // The medication read in this render does not yet have the answers just dispatched, so they
    // are merged in before the next step is chosen.
    const next = stepForward(position, { ...medication, ...answers })
    if (next.forgotten) dispatch(setMedicationToAddData(next.forgotten))
    setPosition(next.position)
  }

  // At index 0 there is no earlier step, so going back leaves the wizard through the app's
  // navigation.
  const goBack = () => (position.index > 0 ? setPosition(stepBack(position)) : globalGoBack())

  return { name, progress, navigateBack: position.navigateBack, goToNextStep, goBack }
}
