import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { cardStyles, ITEM_PICTURE_SIZE } from './cardStyles'

type Props = {
  mark: ReactNode
  time: string
  stateText?: LocalisedTextProps
  button?: ReactNode
  testID?: string
}

/** When an item is due, and how it stands. */
export const CardHeader = ({ mark, time, stateText, button, testID }: Props) => (
  <View style={[cardStyles.row, styles.header]} testID={testID}>
    <View style={styles.mark}>{mark}</View>
    <View style={styles.texts}>
      <LocalisedText verbatim={time} typography="descriptionSemiBold" />
      {stateText && <LocalisedText {...stateText} typography="smallDescriptionItalic" />}
    </View>
    {button}
  </View>
)

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    minHeight: Math.max(rem(46), 46),
    borderBottomColor: appColors.border_gray_2,
    borderBottomWidth: 1,
  },
  mark: { width: ITEM_PICTURE_SIZE, alignItems: 'center' },
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: rem(6),
    paddingVertical: rem(6),
  },
})
