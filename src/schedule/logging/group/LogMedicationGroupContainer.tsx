/*
 * Connects the modal for a group of doses to the store. The outer component reads the opened
 * record and the group derived from it, and mounts the inner one under a key made of the record's
 * ids. The inner one keeps the ticks in local state and the picked time in the store, and turns a
 * submission into one bulk request for the ticked doses.
 */
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { closeModal } from '@/core/modals/actions'
import { useClosingUnless } from '@/core/modals/useClosingUnless'
import { toInstant } from '@/core/time/instants'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { toggled } from '@/ui/form/toggled'
import { resetLogMedicationGroup, setTakenMedicationGroupTime } from '../../events/actions'
import { getDoseGroupInModal, wordsOfDose } from '../../events/openModals'
import { logMedicationBulkRequest, unlogMedicationBulkRequest } from '../../events/requests'
import { getLogMedicationGroup } from '../../events/selectors'
import type { DoseGroupInModal, MedicationItem } from '../../events/types'
import { LogModal } from '../components/LogModal'
import { momentTaken, withSecondsOf } from '../takenTime'
import { groupTime } from './groupTime'
import { LogMedicationGroup } from './LogMedicationGroup'
import type { SubmitType } from './LogMedicationGroup'

const MODAL = 'LOG_MEDICATION_GROUP_MODAL'

const idsOf = (doses: MedicationItem[]) => doses.map(({ medicationEventId }) => medicationEventId)

/**
 * Notes that a log has already are sent along, so a change of its time carries them with it; a
 * dose without any sends an empty string.
 */
const withNotes = (doses: MedicationItem[]) =>
  doses.map(({ medicationEventId, log }) => ({ medicationEventId, notes: log?.notes ?? '' }))

const logAll = (doses: MedicationItem[], takenTime: Date, isLogged?: boolean) =>
  logMedicationBulkRequest({
    patchMedicationBulkLog: isLogged,
    medicationEvents: withNotes(doses),
    date: withSecondsOf(new Date(), takenTime),
  })

function GroupModal({ group }: { group: DoseGroupInModal }) {
  const dispatch = useDispatch()
  const allIds = idsOf(group.medications)
  // Read on mount alone, so the whole group starts out ticked and later renders leave the user's
  // choice as it is.
  const [tickedIds, setTickedIds] = useState(allIds)
  // Filtering the present doses leaves out a ticked id whose dose has since dropped out of the
  // group, so it is neither counted nor sent.
  const ticked = group.medications.filter((dose) => tickedIds.includes(dose.medicationEventId))
  const takenTime = groupTime(group, useCurrentMinute())

  useTrackedShowing('openedLogMedicationGroup')

  const toggleMedication = (which: string | boolean) => {
    if (typeof which === 'string') setTickedIds(toggled(tickedIds, which))
    else setTickedIds(which ? allIds : [])
  }
  const close = () => {
    // Dismissing the modal drops the record as well, including a time that was picked.
    dispatch(resetLogMedicationGroup())
    dispatch(closeModal(MODAL))
  }
  const pickTime = (clockTime: string) => {
    const takeTime = toInstant(momentTaken(clockTime, group.date, Date.now()))
    dispatch(setTakenMedicationGroupTime({ takeTime }))
  }
  const submit = (submitType: SubmitType) => {
    if (ticked.length === 0) return
    // The record stays in the store here, unlike in close: if the server refuses the group,
    // onGroupLogFailed takes the doses to ask for again from it.
    dispatch(closeModal(MODAL))
    if (submitType === 'delete')
      dispatch(unlogMedicationBulkRequest({ medicationEvents: idsOf(ticked) }))
    else if (takenTime) dispatch(logAll(ticked, takenTime, submitType === 'patch'))
  }

  return (
    <LogModal
      due={group.date}
      onClose={close}
      testID="LogGroup"
      words={group.medications.map(wordsOfDose).join()}
    >
      <LogMedicationGroup
        logMedicationGroupData={group}
        onSubmit={submit}
        onTimeChange={pickTime}
        selectedMedicationsIds={idsOf(ticked)}
        takenTime={takenTime}
        toggleMedication={toggleMedication}
      />
    </LogModal>
  )
}

export function LogMedicationGroupContainer() {
  // The key comes from this record and not from the derived group, so that a dose dropping out of
  // the latter does not reset the ticks.
  const opened = useSelector(getLogMedicationGroup)
  const group = useSelector(getDoseGroupInModal)
  useClosingUnless(MODAL, !!group)
  // A reminder may put another group into the open modal.
  return group && <GroupModal key={idsOf(opened.medications).join()} group={group} />
}
