import { ScrollView, StyleSheet } from 'react-native'

import { device } from '@/platform/device'
import { ReplyButton } from '../components/ReplyButton'
import { ReplyRow } from '../components/ReplyRow'
import { chatSidePadding } from '../components/sizes'
import type { Option } from './types'

const COLUMNS = device.isTablet && device.os === 'ios' ? 4 : 2

const inRows = (options: Option[]) =>
  Array.from({ length: Math.ceil(options.length / COLUMNS) }, (_, row) =>
    options.slice(row * COLUMNS, (row + 1) * COLUMNS),
  )

type Props = {
  options: Option[]
  isStrip?: boolean
  isChosen: (option: Option) => boolean
  onPress: (option: Option) => void
}

export function StepOptions({ options, isStrip, isChosen, onPress }: Props) {
  const drawRow = (row: Option[], key = 0) => (
    <ReplyRow key={key}>
      {row.map((option) => (
        <ReplyButton
          key={option.label}
          label={option.label}
          isChosen={isChosen(option)}
          onPress={() => onPress(option)}
        />
      ))}
    </ReplyRow>
  )

  if (!isStrip) return inRows(options).map(drawRow)
  return (
    <ScrollView
      contentContainerStyle={styles.stripContent}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {drawRow(options)}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -chatSidePadding },
  stripContent: { paddingHorizontal: chatSidePadding },
})
