import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { memo } from 'react'
import type { ReactNode } from 'react'
import { TouchableOpacity, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { LogType } from '../types'
import { listStyles } from './typeList'

type Props = { type: LogType; lead?: ReactNode; onPress: (type: LogType) => void }

/** A symptom or an activity to pick. */
export const TypeRow = memo(({ type, lead, onPress }: Props) => (
  <View style={listStyles.row}>
    {lead}
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onPress(type)}
      style={listStyles.choice}
    >
      <View style={listStyles.words}>
        <LocalisedText verbatim={type.name} typography="description" />
        {!!type.comment && (
          <LocalisedText verbatim={`(${type.comment})`} typography="extraSmallDescription" />
        )}
      </View>
      <ChevronRight color={appColors.primary_blue} size={rem(22)} />
    </TouchableOpacity>
  </View>
))
TypeRow.displayName = 'TypeRow'
