import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { createErrorAction } from '@/core/errors/actions'
import { useModal } from '@/ui/modal/useModal'
import { getLogDate } from '../../../log/logDates'
import { getSelectedLogDate } from '../../../log/selectors'
import { submitLogBloodPressureRequest } from '../../../log/submitRequests'
import { ReadingWarning } from '../../components/ReadingWarning'
import { getBloodPressureType } from '../bloodPressureType'
import { areNumbersSwapped } from '../validation'
import type { BloodPressureValues } from '../validation'
import { LogBloodPressure } from './LogBloodPressure'

const typeOf = ({ diastolic, systolic }: BloodPressureValues) =>
  getBloodPressureType(diastolic, systolic)

export function LogBloodPressureContainer() {
  useScreenTracking('LogBloodPressure')
  const dispatch = useDispatch()
  const day = useSelector(getSelectedLogDate)
  const [unusualReading, setUnusualReading] = useState<BloodPressureValues>()
  const warning = useModal()

  const send = ({ time, ...value }: BloodPressureValues) => {
    dispatch(
      areNumbersSwapped(value)
        ? createErrorAction('app.logs.logBloodPressure.errors.invalidNumbers')
        : submitLogBloodPressureRequest({ value, date: getLogDate(day, time) }),
    )
  }

  const save = (reading: BloodPressureValues) => {
    if (!typeOf(reading)) return send(reading)
    setUnusualReading(reading)
    warning.open()
  }

  return (
    <>
      <LogBloodPressure day={day} onSave={save} />
      <ReadingWarning
        {...warning.frame}
        form="logBloodPressure"
        isHigh={!!unusualReading && typeOf(unusualReading) === 'high'}
        onUnderstood={() => warning.closeThen(() => unusualReading && send(unusualReading))}
      />
    </>
  )
}
