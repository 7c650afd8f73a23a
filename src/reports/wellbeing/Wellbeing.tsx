import { appColors } from '@/ui/theme/colors'
import { RoundSansFont } from '@/ui/theme/fonts'
import { ReportCard } from '../components/ReportCard'
import { WellbeingChartContainer } from './WellbeingChartContainer'

const endsOfTheScale = [appColors.accent_redAlert, appColors.primary_purple].map((color) => ({
  color,
  fontFamily: RoundSansFont.semiBold,
}))

export const Wellbeing = () => (
  <ReportCard
    title="app.reports.feelingSeverity.title"
    subtitle="app.reports.feelingSeverity.text_html"
    subtitleStyles={endsOfTheScale}
  >
    <WellbeingChartContainer />
  </ReportCard>
)
