import { formatMonthFirstDate } from '@/core/time/formats'
import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { medicationFrequency } from '../../../carePlan/frequencies'
import { howOften } from '../../../carePlan/intervals'
import type { MedicationFormValues } from '../../../carePlan/types'
import { labelOf } from '../../choices'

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
      <LocalisedText
        translationKey={`${TEXTS}.editSubtitle`}
        typography="smallDescription"
        marginTop={Spacing.xs}
      />
    </>
  ) : (
    <>
      <Fact label={`${TEXTS}.medicationName`} text={medication.name} />
      <Fact label={`${TEXTS}.frequency.name`} text={frequencyText(medication)} />
    </>
  )
