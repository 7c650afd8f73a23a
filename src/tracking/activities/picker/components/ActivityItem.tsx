import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { memo } from 'react'
import { TouchableOpacity, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { listStyles } from '../../../log/components/typeList'
import type { LogType } from '../../../log/types'

type Props = { activity: LogType; onPress: (activity: LogType) => void }

export const ActivityItem = memo(({ activity, onPress }: Props) => (
  <View style={listStyles.row}>
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onPress(activity)}
      style={listStyles.choice}
    >
      <LocalisedText verbatim={activity.name} style={listStyles.words} typography="description" />
      <ChevronRight color={appColors.primary_blue} size={rem(22)} />
    </TouchableOpacity>
  </View>
))
ActivityItem.displayName = 'ActivityItem'
