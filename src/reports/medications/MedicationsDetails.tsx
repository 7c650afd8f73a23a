/*
 * Lays out the details of a period's medications: the adherence on top, then a block for the
 * scheduled ones and one for those taken as needed, and a way back at the end. Each block brings
 * its own list component, so the page draws both in the same way.
 */
import { StyleSheet } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import type { ReportMedication } from '../answers'
import { BackToReports } from '../components/BackToReports'
import { FigureBar } from '../components/FigureBar'
import { DetailsPage } from '../details/DetailsPage'
import { PeriodText } from '../details/PeriodText'
import { AsNeededMedications } from './AsNeededMedications'
import { ScheduledMedications } from './ScheduledMedications'

/**
 * An adherence of null hides the bar, while 0 is a real figure and shows as "0%".
 */
type Props = { medicationsList: ReportMedication[]; adherence: number | null }

/**
 * The order here is that on the page. A name serves both as the row's key and as the end of its
 * heading's translation key.
 */
const BLOCKS = [
  { name: 'scheduledMedications', isAsNeeded: false, List: ScheduledMedications },
  { name: 'asNeededMedications', isAsNeeded: true, List: AsNeededMedications },
] as const

/**
 * Any frequency but AS_NEEDED, a missing one too, counts as scheduled, so no medication is lost or
 * shown twice. A block without medications goes, and its heading with it.
 */
const blocksOf = (medications: ReportMedication[]) =>
  BLOCKS.map((block) => ({
    ...block,
    medications: medications.filter(
      ({ frequency }) => (frequency === 'AS_NEEDED') === block.isAsNeeded,
    ),
  })).filter((block) => block.medications.length > 0)

export const MedicationsDetails = ({ medicationsList, adherence }: Props) => (
  <DetailsPage
    above={
      adherence !== null && (
        <FigureBar
          label="app.reports.medicationDetails.adherence"
          value={`${Math.round(adherence)}%`}
        />
      )
    }
    header={<PeriodText text="app.reports.medicationDetails.title_html" />}
    rows={blocksOf(medicationsList)}
    keyOf={({ name }) => name}
    renderRow={({ name, medications, List }) => (
      <>
        <LocalisedText
          translationKey={`app.reports.medicationDetails.${name}`}
          typography="h3"
          role="heading"
          style={styles.heading}
        />
        <List medications={medications} />
      </>
    )}
    below={<BackToReports title="app.reports.medicationDetails.back" />}
  />
)

const styles = StyleSheet.create({
  heading: { paddingHorizontal: Spacing.m, paddingTop: Spacing.m },
})
