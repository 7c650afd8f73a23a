import { memo } from 'react'
import type { ReactNode } from 'react'
import { TouchableOpacity, View } from 'react-native'

import { CardChevron } from '@/ui/cards/CardChevron'
import { LocalisedText } from '@/ui/text/LocalisedText'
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
      <CardChevron />
    </TouchableOpacity>
  </View>
))
TypeRow.displayName = 'TypeRow'
