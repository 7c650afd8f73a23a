import { useState } from 'react'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

import { VerticalSliderContainer } from '@/ui/slider/VerticalSliderContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { degreeOf, feelingDegrees, spokenFeeling } from '../feelingScale'

type Props = ComponentProps<typeof VerticalSliderContainer> & {
  value: number
  width: number
  cursorSize: number
}

/** The slider from "struggling" to "in control", with the words of each band beside it. */
export function FeelingScale(slider: Props) {
  const { value, width, cursorSize } = slider
  const [wordsWidth, setWordsWidth] = useState(0)
  // The words reach into the slider's empty left side, and its touch area to their start.
  const overlap = (width - cursorSize) / 2 - Spacing.xs

  return (
    <View style={styles.scale}>
      <View
        onLayout={({ nativeEvent }) => setWordsWidth(nativeEvent.layout.width)}
        style={[styles.bands, { paddingVertical: cursorSize / 2, marginRight: -overlap }]}
      >
        {feelingDegrees.map((degree) => (
          <View key={degree.id} style={styles.band}>
            <LocalisedText
              verbatim={degree.about}
              textAlign="right"
              typography={
                degree === degreeOf(value) ? 'smallDescriptionSemiBold' : 'smallDescription'
              }
            />
          </View>
        ))}
      </View>
      <VerticalSliderContainer
        minValue={0}
        maxValue={100}
        numberOfDegrees={feelingDegrees.length}
        reachToLeft={Math.max(wordsWidth - overlap, 0)}
        unit="%"
        valueLabelTranslationKey="app.common.verticalSlider.sideLabel"
        valueText={spokenFeeling(value)}
        {...slider}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  scale: { flexDirection: 'row' },
  bands: { flex: 1 },
  band: { flex: 1, justifyContent: 'center' },
})
