import { memo } from 'react'
import { View } from 'react-native'

import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { TickBox } from '@/ui/inputs/TickBox'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { listStyles } from '../../../log/components/typeList'
import type { LogType } from '../../../log/types'
import { InformationButton } from './InformationButton'

type Props = {
  symptom: LogType
  isTicked: boolean
  /** A programme has chosen it. */
  isLocked: boolean
  onToggle: (identifier: string) => void
}

export const FavouriteChoice = memo(({ symptom, isTicked, isLocked, onToggle }: Props) => (
  <View style={listStyles.row}>
    <ChoiceArea
      disabled={isLocked}
      isChosen={isTicked}
      onPress={() => onToggle(symptom.identifier)}
      role="checkbox"
      style={listStyles.choice}
    >
      <TickBox
        activeCheckBoxBackground={isLocked ? 'primary_blue' : 'primary_purple'}
        isActive={isTicked}
      />
      <LocalisedText verbatim={symptom.name} style={listStyles.words} typography="description" />
    </ChoiceArea>
    {isLocked && <InformationButton favouriteType="PROGRAM" name={symptom.name} />}
  </View>
))
FavouriteChoice.displayName = 'FavouriteChoice'
