import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { closeModal } from '@/core/modals/actions'
import { useClosingUnless } from '@/core/modals/useClosingUnless'
import { toInstant } from '@/core/time/instants'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { toggled } from '@/ui/form/toggled'
import { resetLogMedicationGroup, setTakenMedicationGroupTime } from '../../events/actions'
import { isDoseAsInModal } from '../../events/openModals'
import { logMedicationBulkRequest, unlogMedicationBulkRequest } from '../../events/requests'
import { getLogMedicationGroup } from '../../events/selectors'
import { defaultTakeTime } from '../../events/takeTimes'
import type { LogMedicationGroupRecord, MedicationItem } from '../../events/types'
import type { WithMyCare } from '../../types'
import { LogModal } from '../components/LogModal'
import { momentTaken, withSecondsOf } from '../takenTime'
import { LogMedicationGroup } from './LogMedicationGroup'
import type { SubmitType } from './LogMedicationGroup'

const MODAL = 'LOG_MEDICATION_GROUP_MODAL'

const idsOf = (doses: MedicationItem[]) => doses.map(({ medicationEventId }) => medicationEventId)

const withNotes = (doses: MedicationItem[]) =>
  doses.map(({ medicationEventId, log }) => ({ medicationEventId, notes: log?.notes ?? '' }))

const logAll = (doses: MedicationItem[], takenTime: Date, isLogged?: boolean) =>
  logMedicationBulkRequest({
    patchMedicationBulkLog: isLogged,
    medicationEvents: withNotes(doses),
    date: withSecondsOf(new Date(), takenTime),
  })

function GroupModal({ group }: { group: LogMedicationGroupRecord }) {
  const dispatch = useDispatch()
  const allIds = idsOf(group.medications)
  const [tickedIds, setTickedIds] = useState(allIds)
  const now = useCurrentMinute()
  const takenTime = group.takeTime && defaultTakeTime(group.takeTime, now)

  useTrackedShowing('openedLogMedicationGroup')

  const toggleMedication = (which: string | boolean) => {
    if (typeof which === 'string') setTickedIds(toggled(tickedIds, which))
    else setTickedIds(which ? allIds : [])
  }
  const close = () => {
    dispatch(resetLogMedicationGroup())
    dispatch(closeModal(MODAL))
  }
  const pickTime = (clockTime: string) => {
    const takeTime = toInstant(momentTaken(clockTime, group.date, Date.now()))
    dispatch(setTakenMedicationGroupTime({ takeTime }))
  }
  const submit = (submitType: SubmitType) => {
    const ticked = group.medications.filter((dose) => tickedIds.includes(dose.medicationEventId))
    if (ticked.length === 0) return
    dispatch(closeModal(MODAL))
    if (submitType === 'delete')
      dispatch(unlogMedicationBulkRequest({ medicationEvents: idsOf(ticked) }))
    else if (takenTime) dispatch(logAll(ticked, takenTime, submitType === 'patch'))
  }

  return (
    <LogModal due={group.date} onClose={close} testID="LogGroup">
      <LogMedicationGroup
        logMedicationGroupData={group}
        onSubmit={submit}
        onTimeChange={pickTime}
        selectedMedicationsIds={tickedIds}
        takenTime={takenTime}
        toggleMedication={toggleMedication}
      />
    </LogModal>
  )
}

export function LogMedicationGroupContainer() {
  const group = useSelector(getLogMedicationGroup)
  const { medications } = group
  const isTrue = useSelector(
    (state: WithMyCare) =>
      medications.length > 0 && medications.every((dose) => isDoseAsInModal(state, dose)),
  )
  useClosingUnless(MODAL, isTrue)
  // A reminder may put another group into the open modal.
  return isTrue && <GroupModal key={idsOf(medications).join()} group={group} />
}
