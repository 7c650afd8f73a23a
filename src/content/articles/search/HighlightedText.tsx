import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import type { Typography } from '@/ui/theme/typography'
import type { Runs } from './matching'

type Props = {
  runs: Runs
  typography: Typography
  color?: AppColor
  highlight?: AppColor
  numberOfLines?: number
}

export const HighlightedText = ({ runs, highlight = 'primary_plum', ...look }: Props) => (
  <LocalisedText
    translationKey="app.articles.search.match_html"
    options={runs}
    externalBindingStyles={[{ color: appColors[highlight] }]}
    {...look}
  />
)
