import { formatMonthFirstDate, formatShortDate } from '@/core/time/formats'
import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { medicationFrequency } from '../../../carePlan/frequencies'
import { howOften } from '../../../carePlan/intervals'
import type { MedicationFormValues } from '../../../carePlan/types'
import { labelOf } from '../../choices'
import { dayOfStop } from '../endOfTreatment'

const TEXTS = 'app.mycare.medicationScreen'

const Fact = ({ label, text }: { label: TranslationKey; text: string | null }) => (
  <>
    <LocalisedText translationKey={label} typography="smallDescription" marginTop={Spacing.l} />
    <LocalisedText verbatim={text} typography="h2" />
  </>
)

const frequencyText = (medication: MedicationFormValues) =>
  (medication.frequency === 'INTERVAL_DAYS'
    ? labelOf(howOften, medication.howOften)
    : labelOf(medicationFrequency, medication.frequency)) ?? 'Unknown frequency'

/** What a change of the treatment leads to. */
function Outcome({ medication }: { medication: MedicationFormValues }) {
  const stopped = dayOfStop(medication)
  return (
    <LocalisedText
      translationKey={stopped ? 'app.mycare.completedMedication.end' : `${TEXTS}.editSubtitle`}
      options={stopped ? { date: formatShortDate(stopped) } : undefined}
      typography="smallDescription"
      marginTop={Spacing.xs}
    />
  )
}

/** What cannot be changed about a medication. */
export const MedicationHeading = ({ medication }: { medication: MedicationFormValues }) =>
  medication.frequency === 'CYCLIC' ? (
    <>
      <LocalisedText
        translationKey={`${TEXTS}.editTitle`}
        options={{
          medication: medication.name,
          date: formatMonthFirstDate(medication.startDate),
        }}
        typography="descriptionSemiBold"
        marginTop={Spacing.l}
        role="heading"
      />
      <Outcome medication={medication} />
    </>
  ) : (
    <>
      <Fact label={`${TEXTS}.medicationName`} text={medication.name} />
      <Fact label={`${TEXTS}.frequency.name`} text={frequencyText(medication)} />
    </>
  )
