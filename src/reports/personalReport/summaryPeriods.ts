import { object, string } from 'yup'

export const summaryPeriods = (['WEEK', '2_WEEKS', '3_WEEKS', '4_WEEKS'] as const).map(
  (id, index) => ({
    id,
    title: `app.mycare.personalReportModal.summaryPeriods.${id}`,
    /** In weeks. */
    value: index + 1,
  }),
)

export const sendPersonalReportValidationSchema = object({
  summaryPeriod: string().required('Summary previous is required'),
})
