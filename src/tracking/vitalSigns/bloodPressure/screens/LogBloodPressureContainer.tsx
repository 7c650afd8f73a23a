import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { switchOnLoadingManually } from '@/core/loading/actions'
import { getLogDate } from '../../../log/logDates'
import { refusalOf } from '../../../log/refusal'
import { getSelectedLogDate } from '../../../log/selectors'
import { submitLogBloodPressureRequest } from '../../../log/submitRequests'
import { useQuestion } from '../../../log/useQuestion'
import { ReadingWarning } from '../../components/ReadingWarning'
import { getBloodPressureType } from '../bloodPressureType'
import { areNumbersSwapped } from '../validation'
import type { BloodPressureValues } from '../validation'
import { LogBloodPressure } from './LogBloodPressure'

const SWAPPED = 'app.logs.logBloodPressure.errors.invalidNumbers'

const typeOf = ({ diastolic, systolic }: BloodPressureValues) =>
  getBloodPressureType(diastolic, systolic)

export function LogBloodPressureContainer() {
  useScreenTracking('LogBloodPressure')
  const dispatch = useDispatch()
  const day = useSelector(getSelectedLogDate)
  const [unusualReading, setUnusualReading] = useState<BloodPressureValues>()

  const send = ({ time, ...value }: BloodPressureValues) => {
    const payload = { value, date: getLogDate(day, time) }
    if (areNumbersSwapped(value)) {
      dispatch(submitLogBloodPressureRequest.failed(refusalOf(payload, SWAPPED)))
      return
    }
    dispatch(switchOnLoadingManually())
    dispatch(submitLogBloodPressureRequest(payload))
  }

  const warning = useQuestion((isUnderstood: boolean) => {
    if (isUnderstood && unusualReading) send(unusualReading)
  })

  const save = (reading: BloodPressureValues) => {
    if (!typeOf(reading)) return send(reading)
    setUnusualReading(reading)
    warning.ask()
  }

  return (
    <>
      <LogBloodPressure day={day} onSave={save} />
      <ReadingWarning
        form="logBloodPressure"
        isHigh={!!unusualReading && typeOf(unusualReading) === 'high'}
        isModalVisible={warning.isVisible}
        onClose={() => warning.answer(false)}
        onModalHide={warning.onHidden}
        onUnderstood={() => warning.answer(true)}
      />
    </>
  )
}
