import { StyleSheet, View } from 'react-native'

import { logClassNames } from '@/tracking/log/classNames'
import { LogClassIcon } from '@/tracking/log/components/LogClassIcon'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { Miniature, MiniatureText, ring } from './Miniature'

const rows = ['SYMPTOMS', 'TEMPERATURE', 'FEELING', 'ACTIVITY'] as const

/** The rows of the daily log, with one of them marked. */
export const TrackRowPicture = ({ marked }: { marked: (typeof rows)[number] }) => (
  <Miniature>
    <View style={styles.rows}>
      {rows.map((logClass) => (
        <View key={logClass} style={[styles.row, ring(logClass === marked)]}>
          <LogClassIcon logClass={logClass} size={rem(13)} />
          <MiniatureText translationKey={logClassNames[logClass]} font="semiBold" height={11} />
        </View>
      ))}
    </View>
  </Miniature>
)

const styles = StyleSheet.create({
  rows: { gap: rem(4), padding: rem(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingVertical: rem(2),
    paddingHorizontal: rem(6),
    borderRadius: rem(10),
    backgroundColor: appColors.background_white,
  },
})
