import FileChartLine from 'lucide-react-native/icons/file-chart-line'
import { StyleSheet } from 'react-native'

import { TextLink } from '@/ui/buttons/TextLink'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

export const ReportLink = ({ onPress }: { onPress: () => void }) => (
  <TextLink
    title="app.mycare.scheduleItem.getPersonalReport"
    role="button"
    icon={<FileChartLine color={appColors.primary_purple} size={rem(18)} />}
    typography="smallHyperlink"
    color="primary_purple"
    onPress={onPress}
    style={styles.link}
    textStyle={styles.text}
  />
)

const styles = StyleSheet.create({
  link: {
    alignSelf: 'stretch',
    paddingHorizontal: rem(14),
    borderTopWidth: 1,
    borderTopColor: appColors.border_gray_2,
  },
  text: { flexShrink: 1 },
})
