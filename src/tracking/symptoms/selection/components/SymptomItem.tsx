import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { memo } from 'react'
import { TouchableOpacity, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { listStyles } from '../../../log/components/typeList'
import type { FavouriteLogType, LogType } from '../../../log/types'
import { InformationButton } from './InformationButton'

type Props = {
  symptom: LogType
  /** For a row of the prioritised section: who put it there. */
  favouriteType?: FavouriteLogType['favouriteType']
  onPress: (symptom: LogType) => void
}

export const SymptomItem = memo(({ symptom, favouriteType, onPress }: Props) => (
  <View style={listStyles.row}>
    {favouriteType && <InformationButton favouriteType={favouriteType} name={symptom.name} />}
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onPress(symptom)}
      style={listStyles.choice}
    >
      <View style={listStyles.words}>
        <LocalisedText verbatim={symptom.name} typography="description" />
        {!!symptom.comment && (
          <LocalisedText verbatim={`(${symptom.comment})`} typography="extraSmallDescription" />
        )}
      </View>
      <ChevronRight color={appColors.primary_blue} size={rem(22)} />
    </TouchableOpacity>
  </View>
))
SymptomItem.displayName = 'SymptomItem'
