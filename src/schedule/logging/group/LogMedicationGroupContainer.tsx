import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { closeModal } from '@/core/modals/actions'
import { useClosingWithoutRecord } from '@/core/modals/useClosingWithoutRecord'
import { isSameMinute } from '@/core/time/instants'
import { toggled } from '@/ui/form/toggled'
import {
  resetLogMedicationGroup,
  setLogMedicationGroupTime,
  setTakenMedicationGroupTime,
} from '../../events/actions'
import { logMedicationBulkRequest, unlogMedicationBulkRequest } from '../../events/requests'
import { getLogMedicationGroup } from '../../events/selectors'
import type { LogMedicationGroupRecord, MedicationItem } from '../../events/types'
import { LogModal } from '../components/LogModal'
import { useLogTimeOfToday } from '../components/useLogTimeOfToday'
import { takenTimeOfGroup, withSecondsOf } from '../takenTime'
import { LogMedicationGroup } from './LogMedicationGroup'
import type { SubmitType } from './LogMedicationGroup'

const MODAL = 'LOG_MEDICATION_GROUP_MODAL'

const idsOf = (doses: MedicationItem[]) => doses.map(({ medicationEventId }) => medicationEventId)

function requestFor(submitType: SubmitType, doses: MedicationItem[], date: Date) {
  if (submitType === 'delete') return unlogMedicationBulkRequest({ medicationEvents: idsOf(doses) })
  return logMedicationBulkRequest({
    patchMedicationBulkLog: submitType === 'patch',
    medicationEvents: doses.map(({ medicationEventId, log }) => ({
      medicationEventId,
      notes: log?.notes ?? '',
    })),
    date,
  })
}

function GroupModal({ group }: { group: LogMedicationGroupRecord }) {
  const dispatch = useDispatch()
  const allIds = idsOf(group.medications)
  const [tickedIds, setTickedIds] = useState(allIds)
  const takenTime = takenTimeOfGroup(group, new Date())
  const [openingTime] = useState(takenTime)

  useTrackedShowing('openedLogMedicationGroup')
  useLogTimeOfToday(setLogMedicationGroupTime)

  const toggleMedication = (which: string | boolean) => {
    if (typeof which === 'string') setTickedIds(toggled(tickedIds, which))
    else setTickedIds(which ? allIds : [])
  }
  const close = () => {
    dispatch(resetLogMedicationGroup())
    dispatch(closeModal(MODAL))
  }
  const submit = (submitType: SubmitType) => {
    const ticked = group.medications.filter((dose) => tickedIds.includes(dose.medicationEventId))
    if (ticked.length === 0) return
    // Each dose keeps the time of its own log until another is picked for all.
    if (submitType === 'patch' && isSameMinute(takenTime, openingTime)) return close()
    dispatch(closeModal(MODAL))
    dispatch(requestFor(submitType, ticked, withSecondsOf(new Date(), takenTime)))
  }

  return (
    <LogModal onClose={close} testID="LogGroup">
      <LogMedicationGroup
        logMedicationGroupData={group}
        onSubmit={submit}
        onTimeChange={(takeTime) => dispatch(setTakenMedicationGroupTime({ takeTime }))}
        selectedMedicationsIds={tickedIds}
        takenTime={takenTime}
        toggleMedication={toggleMedication}
      />
    </LogModal>
  )
}

export function LogMedicationGroupContainer() {
  const group = useSelector(getLogMedicationGroup)
  const hasDoses = group.medications.length > 0
  useClosingWithoutRecord(MODAL, hasDoses)
  // A reminder may put another group into the open modal.
  return hasDoses && <GroupModal key={idsOf(group.medications).join()} group={group} />
}
