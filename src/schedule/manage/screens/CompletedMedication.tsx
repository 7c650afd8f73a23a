/*
 * Shows a finished medication as read-only text inside PastRecord, which receives the back and
 * delete callbacks untouched. Missing form values are replaced by empty strings before they reach
 * a text. Rows that would make no sense for the medication are left out, such as cycle details for
 * one that is not cyclic.
 */
import { formatShortDate } from '@/core/time/formats'
import { useLocale } from '@/i18n/useLocale'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { getFrequencyLabel } from '../../carePlan/frequencies'
import type { MedicationFormValues } from '../../carePlan/types'
import { Detail } from '../components/Detail'
import { PastRecord } from '../components/PastRecord'

const texts = 'app.mycare.completedMedication'

type Props = {
  medication: MedicationFormValues
  onBackPress: () => void
  onDeletePress: () => void
}

export function CompletedMedication({ medication, ...presses }: Props) {
  // The return value is not needed. The dates below are formatted during render, so they follow a
  // change of language only when this component renders again.
  useLocale()
  const { frequency, daysInACycle, numberOfCycles, notes } = medication
  const name = medication.name ?? ''
  const started = { date: formatShortDate(medication.startDate ?? '') }
  // Used twice: in the notice at the top, merged with the name, and in the row for the end date.
  const ended = { date: formatShortDate(medication.endDate ?? '') }
  const dose = { amount: medication.dosage ?? '', unit: medication.dosageUnit ?? '' }
  const frequencyLabel = getFrequencyLabel(frequency)
  // The comparisons with 0 that follow this flag turn empty, missing or zero values into false,
  // which renders nothing. A bare 0 would be drawn as text, which React Native does not allow
  // outside a text element.
  const isCyclic = frequency === 'CYCLIC'

  return (
    <PastRecord
      {...presses}
      notice={{ translationKey: `${texts}.title`, options: { name, ...ended } }}
      backTitle={`${texts}.back`}
      deleteTitle={`${texts}.delete_html`}
    >
      <LocalisedText verbatim={name} typography="descriptionSemiBold" />
      <Detail translationKey={`${texts}.start`} options={started} />
      <Detail translationKey={`${texts}.end`} options={ended} />
      <Detail translationKey={`${texts}.dosage`} options={dose} />
      {frequencyLabel ? <Detail translationKey={frequencyLabel} /> : null}
      {isCyclic && Number(daysInACycle) > 0 && (
        <Detail translationKey={`${texts}.daysInACycle`} options={{ amount: daysInACycle }} />
      )}
      {isCyclic && Number(numberOfCycles) > 0 && (
        <Detail translationKey={`${texts}.numberOfCycles`} options={{ amount: numberOfCycles }} />
      )}
      <Detail
        translationKey={`${texts}.notes`}
        options={{ notes: notes || 'NA' }}
        marginTop={Spacing.s}
      />
    </PastRecord>
  )
}
