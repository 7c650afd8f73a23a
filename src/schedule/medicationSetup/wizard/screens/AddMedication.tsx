import { useCallback } from 'react'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { ProgressBar } from '@/ui/screen/ProgressBar'
import { SpokenSteps } from '@/ui/screen/SpokenSteps'
import { appColors } from '@/ui/theme/colors'
import { useSaveShield } from '@/ui/touch/useSaveShield'
import { useStepShield } from '@/ui/touch/useStepShield'
import { useChosenDay } from '../../../calendar/useChosenDay'
import { conditionallyLeaveConfigureMedicationFlow } from '../../leaveGuard/actions'
import { AsRequiredMedication } from '../steps/AsRequiredMedication'
import { Dosage } from '../steps/Dosage'
import { StartDateNumberOfCycles, StartDateNumberOfDays } from '../steps/Duration'
import { Frequency } from '../steps/Frequency'
import { ReminderTime } from '../steps/ReminderTime'
import type { StepName, StepProps } from '../stepsData'
import { useAddMedicationStep } from '../useAddMedicationStep'

const stepScreens: Record<StepName, ComponentType<StepProps>> = {
  Dosage,
  Frequency,
  ReminderTime,
  StartDateNumberOfCycles,
  StartDateNumberOfDays,
  AsRequiredMedication,
}

export function AddMedication() {
  const dispatch = useDispatch()
  const { name, progress, navigateBack, goToNextStep, goBack } = useAddMedicationStep()
  const [chosenDay, chooseDay] = useChosenDay()
  const Step = stepScreens[name]
  useStepShield(name)
  useSaveShield(progress === 100)
  const leaveAddMedication = useCallback(() => {
    dispatch(conditionallyLeaveConfigureMedicationFlow(() => globalNavigate(Route.DailySchedule)))
  }, [dispatch])
  useCustomHardwareBackButton({ onBackEvent: leaveAddMedication })

  return (
    <View style={styles.screen}>
      <ProgressBar progress={progress} />
      <SpokenSteps>
        <Step
          onNextPress={goToNextStep}
          onBackPress={goBack}
          leaveAddMedication={leaveAddMedication}
          navigateBack={navigateBack}
          chosenDay={chosenDay}
          onDayChange={chooseDay}
        />
      </SpokenSteps>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
})
